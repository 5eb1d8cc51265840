-- Names and descriptions of what the player carries: { name, what is to be said about it } in each language.
local items = {
  Coin = {
    en = { "Coin", "Good everywhere in Joy Valley. The V stands for Valley, says the Valley." },
    zh = { "硬幣", "歡樂谷內一律通用。上面的 V 是「谷」的意思，谷裡的人都這麼說。" },
    zh_CN = { "硬币", "欢乐谷里一律通用。上面的 V 是“谷”的意思。谷里的人都这么说。" } },
  Katana = {
    en = { "Katana", "It stood in the corner of your cell. Whoever locked you in wanted to be fair about it." },
    zh = { "武士刀", "就擱在牢房的角落。關你的人，大概也想講點公道。" },
    zh_CN = { "武士刀", "就靠在牢房的墙角。把你关进来的人，大概也想公平一点。" } },
  TheNoteInTheMouth = {
    en = {
      "Note from your mouth",
      "VED OVID IREZAV. You woke up with it between your teeth.\n\nThe ink has gone through. The middle has gone down.",
    },
    zh = { "嘴裡的字條", "VED OVID IREZAV。你醒來時，嘴裡就咬著它。\n\n墨水透到了背面。中間那幾個字母，進了你的肚子。" },
    zh_CN = { "嘴里的纸条", "VED OVID IREZAV。你醒来的时候，嘴里就咬着它。\n\n墨水渗到了背面。中间那几个字母，进了你的肚子。" } },
  DungeonKey = {
    en = {
      "Dungeon key",
      "Buried in a cell, by somebody who was inside it. He must have been a patient man, or a very short-sighted one.",
    },
    zh = { "地牢鑰匙", "埋在牢房的土裡，埋它的人也在牢房裡。不是太有耐心，就是太沒眼光。" },
    zh_CN = { "地牢钥匙", "埋在牢房的土里。埋它的人也在牢房里。不是太有耐心，就是太没眼光。" } },
  DrakeJournalName1 = {
    en = {
      "Drake's journal, first page",
      "\"Day one. Lovely cell. In the corridor lives an eye. Tomorrow I shall ask it when breakfast is.\"",
    },
    zh = { "德雷克日記．首頁", "「第一天。牢房很溫馨。走廊上住著一隻眼睛，明天問問它，早餐幾點。」" },
    zh_CN = { "德雷克日记，第一页", "“第一天。牢房很温馨。走廊里住着一只眼睛。明天问问它，早饭几点。”" } },
  DrakeJournalName2 = {
    en = {
      "Drake's journal, second page",
      "\"At the second fork go right. I went left. The ceiling has strong views on people who go left.\"",
    },
    zh = { "德雷克日記．次頁", "「第二個岔口走右邊。我走了左邊。天花板對走左邊的人很有意見。」" },
    zh_CN = { "德雷克日记，第二页", "“第二个岔口走右边。我走了左边。天花板对走左边的人很有意见。”" } },
  DrakeJournalName3 = {
    en = {
      "Drake's journal, third page",
      "\"The door opens once in every age. I have seen it open nine times, which is odd, as I am thirty-four.\"",
    },
    zh = { "德雷克日記．第三頁", "「那扇門每個世代只開一次。我看它開過九次。怪就怪在，我才三十四歲。」" },
    zh_CN = { "德雷克日记，第三页", "“那扇门每个纪元只开一次。我见它开过九次。怪就怪在，我才三十四岁。”" } },
  DrakeJournalName4 = {
    en = { "Drake's journal, last page", "It is blank, and signed.\n\nHe has left you the pencil." },
    zh = { "德雷克日記．末頁", "整頁空白，只簽了名。\n\n鉛筆他留給你了。" },
    zh_CN = { "德雷克日记，最后一页", "整页空白，只签了名。\n\n铅笔他留给你了。" } },
  Ruby = {
    en = { "Ruby", "Red, cut, and warmer than a stone should be. Shopkeepers smile at it before they smile at you." },
    zh = { "紅寶石", "殷紅，切工很好，摸起來比石頭該有的溫度還暖。老闆們會先對它笑，再對你笑。" },
    zh_CN = { "红宝石", "很红，切工很好，摸着比一块石头该有的要暖。店主会先对它笑，再对你笑。" } },
  HealingStone = {
    en = {
      "Healing stone",
      "Somebody hid it behind a riddle of water and three stones. It closes wounds. It has no opinion on how you got them.",
    },
    zh = { "治癒之石", "有人拿水和三塊石頭擺了道謎題，把它藏在後頭。傷口它會治，怎麼傷的，它不過問。" },
    zh_CN = { "疗伤石", "有人用水和三块石头摆了道谜题，把它藏在后面。伤口它管。怎么伤的，它不问。" } },
  BrokenMask = {
    en = { "Broken mask", "A ninja's face, in two pieces. The one underneath looked tired." },
    zh = { "碎裂的面具", "忍者的臉，碎成兩半。底下那張看起來很累。" },
    zh_CN = { "破面具", "忍者的脸，碎成两半。底下那张看起来很累。" } },
  Fish = {
    en = { "Fish", "Cut out of the air above the sea. It still looks surprised. So does the fisherman." },
    zh = { "魚", "在海面上凌空斬下的。牠到現在還一臉驚訝，漁夫也是。" },
    zh_CN = { "鱼", "在海上，从半空里砍下来的。它到现在还一脸惊讶。渔夫也是。" } },
  Beef = {
    en = { "Beef", "The fisherman's price for the truth. One of you knew the cow." },
    zh = { "牛肉", "漁夫說真話的價碼。你們倆之中，有一個認識那頭牛。" },
    zh_CN = { "牛肉", "渔夫说实话的价钱。你们俩当中，有一个认识那头牛。" } },
  ChurchBadge = {
    en = {
      "Badge of the church",
      "For benefactors of Joy Valley. It lay on the steps. Nobody seems to miss it, or the benefactor.",
    },
    zh = { "教會徽章", "頒給歡樂谷的恩人。它掉在教堂台階上，沒人來找，也沒人找那位恩人。" },
    zh_CN = { "教堂徽章", "颁给欢乐谷的大善人。它掉在台阶上。没人来找它，也没人来找那位善人。" } },
  KeyOfEverything = {
    en = {
      "Key of everything",
      "Opens anything, says Christie. It is sold out, says Christie, and was never in stock.",
    },
    zh = { "萬物之鑰", "克莉絲蒂說，什麼都打得開。克莉絲蒂又說，賣完了，而且從沒進過貨。" },
    zh_CN = { "万能钥匙", "克莉丝蒂说，什么都打得开。克莉丝蒂又说，卖完了，而且从没进过货。" } },
  MonsterGrowthHormone = {
    en = { "Monster growth hormone",
      "For larger monsters. The label doesn't say who wanted any. One sniff, and small things annoy you." },
    zh = { "怪物生長激素", "讓怪物長得更大。標籤上沒寫是誰需要。聞一下，脾氣就上來了。" },
    zh_CN = { "怪物生长激素", "让怪物长得更大。说明书上没写是谁嫌它们小。闻一下，脾气就上来了。" } },
  SeahorseNerve = {
    en = { "Seahorse nerve", "A single nerve in a jar. Seahorses are calm without it. So would you be." },
    zh = { "海馬神經", "罐子裡泡著一根神經。少了它，海馬變得很平靜。換作是你也一樣。" },
    zh_CN = { "海马的神经", "罐子里泡着一根神经。少了它，海马很平静。换作是你也一样。" } },
  FarewellLetter = {
    en = {
      "Farewell letter",
      "Sealed, and addressed to nobody. Someone got as far as goodbye and found that this was all.",
    },
    zh = { "訣別信", "封了蠟，沒寫收信人。寫到再見兩個字，才發現要說的也就這些。" },
    zh_CN = { "告别信", "封了火漆，没写收信人。写到“再见”两个字，才发现要说的就这些。" } },
  UnknownKey = {
    en = { "Unknown key", "Joe sold it to you. It opens something. That's the beauty of it." },
    zh = { "不明鑰匙", "小喬賣你的。總有東西打得開，妙就妙在這裡。" },
    zh_CN = { "不明钥匙", "小乔卖你的。总能开点什么。好就好在这里。" } },
  AmazingLeaf = {
    en = { "Amazing leaf", "The small caterpillar's lunch. Chew it slowly. Then duck." },
    zh = { "神奇的葉子", "小毛蟲的午餐。請細嚼慢嚥，然後低頭閃避。" },
    zh_CN = { "神奇的叶子", "小毛虫的午饭。请细嚼慢咽，然后低头。" } },
  UndefinedKey = {
    en = { "Undefined key", "Each time you look it has other teeth. Joe charged extra for that." },
    zh = { "未定義的鑰匙", "每看一眼，齒形就不一樣。小喬為此多收了你錢。" },
    zh_CN = { "未定义的钥匙", "每看一眼，齿形就不一样。小乔为这个多收了钱。" } },
  Relic = {
    en = {
      "Relic",
      "A bronze wheel, stolen from a shrine. It shows you things when you touch it. There is writing on the rim. Somebody in town must be old enough to read it.",
    },
    zh = { "聖物", "從神社偷出來的青銅輪。碰它就會看見東西。邊上刻著字。鎮上總有人夠老，看得懂。" },
    zh_CN = { "圣物", "从神社偷出来的青铜轮子。碰它就会看见东西。边上刻着字。镇上总有人够老，看得懂。" } },
  HellFlowerPaint = {
    en = { "Hellflower paint", "A red that never dries. Whoever looks at it long enough sees the rest more clearly." },
    zh = { "地獄花顏料", "永遠不會乾的紅。盯著看久了，別的東西都看得更清楚。" },
    zh_CN = { "地狱花颜料", "永远不会干的红。盯久了，别的东西都看得更清楚。" } },
  LightningStone = {
    en = { "Lightning stone", "It lay behind the demon. There is weather in it. Your blade has begun to listen." },
    zh = { "閃電石", "藏在惡魔身後。石頭裡有天氣，你的刀已經聽得懂了。" },
    zh_CN = { "雷石", "藏在恶魔身后。石头里有天气。你的刀已经听得懂了。" } },
  GhostBusinessCard = {
    en = { "Ghost's business card", "\"Old Man. Counting since the beginning.\" There is no address. He'll find you." },
    zh = { "鬼的名片", "「老人。自始計數。」沒有地址，他自會來找你。" },
    zh_CN = { "鬼的名片", "“老人。自始计数。”没有地址。他会来找你的。" } },
  LabInvitation = {
    en = { "Invitation to a laboratory", "\"We request the pleasure of your company. Please come as you were.\"" },
    zh = { "實驗室邀請函", "「敬邀大駕光臨。服裝不拘，過去的樣子即可。」" },
    zh_CN = { "实验室请柬", "“恭请光临。不必打扮，您以前什么样，就什么样来。”" } },
  NinjaDaily = {
    en = { "Ninja's diary",
      "\"Monday: hid. Tuesday: brother dead. Wednesday: rain.\" The rest of the week is missing, because of you." },
    zh = { "忍者日記", "「週一：躲。週二：兄亡。週三：雨。」這週剩下的日子沒了，是你的緣故。" },
    zh_CN = { "忍者日记", "“周一：藏。周二：兄亡。周三：雨。”这周剩下的日子没了，是你的缘故。" } },
  OldPhotoLeft = {
    en = { "Old photograph, left half",
      "A boy under half a blanket. He is looking at somebody who has been torn off." },
    zh = { "舊照片（左半）", "半條毯子下的男孩。他看著的那個人，被撕掉了。" },
    zh_CN = { "旧照片，左半张", "半条毯子底下的男孩。他看着的那个人，被撕掉了。" } },
  OldPhotoRight = {
    en = {
      "Old photograph, right half",
      "A girl under the other half of the blanket. She has his nose, and most of the blanket.",
    },
    zh = { "舊照片（右半）", "毯子另一半下的女孩。鼻子和他一個樣，毯子倒是搶走一大半。" },
    zh_CN = { "旧照片，右半张", "另一半毯子底下的女孩。鼻子跟他一个样，毯子抢走了一大半。" } },
  PoisonDagger = {
    en = { "Poison dagger", "Christie never sold it. The edge is clean. Somebody has been looking after it." },
    zh = { "毒匕首", "克莉絲蒂唯一不賣的東西。刃口乾淨，看得出一直有人保養。" },
    zh_CN = { "毒匕首", "克莉丝蒂唯一不卖的东西。刀口很干净。看得出有人一直在保养。" } },
  BrokenChickToy = {
    en = {
      "Broken chick",
      "Wind it up and it walks in a circle, then falls over. It has been here longer than the people.",
    },
    zh = { "壞掉的小雞", "上了發條就繞圈走，走完便倒下。它待在這裡的時間，比人還久。" },
    zh_CN = { "坏掉的小鸡", "上了发条就转圈走，走完便倒下。它待在这里的时间，比人还久。" } },
  HarpyBone = {
    en = { "Harpy's bone", "Light, hollow, and it wore a ring. You know whose." },
    zh = { "鷹女的骨頭", "很輕，中空，上頭還套著一枚戒指。你知道是誰的。" },
    zh_CN = { "鹰身女妖的骨头", "很轻，空心，还套着一枚戒指。你知道是谁的。" } },
  SpiderQueenLeg = {
    en = {
      "Leg of the spider queen",
      "One of eight. With the others she had laid the table.",
    },
    zh = { "蜘蛛女王的腳", "八隻裡的一隻。另外七隻，剛擺好碗筷。" },
    zh_CN = { "蜘蛛女王的腿", "八条里的一条。另外七条，刚摆好碗筷。" } },
  HemomorphElixir = {
    en = { "Hemomorph elixir",
      "It makes blood forget. There is one bottle, and there are more than one of everybody." },
    zh = { "血變靈藥", "能讓血忘記一切。藥只有一瓶，需要它的人可不只一個。" },
    zh_CN = { "化血灵药", "能让血忘记一切。药只有一瓶。需要它的人不止一个。" } },
  PhoenixHairTonic = {
    en = { "Phoenix hair tonic", "Grows hair on anything. Keep the lid on. Keep it off the lid." },
    zh = { "鳳凰生髮水", "倒在哪裡，哪裡就長毛。蓋子請蓋好，也別滴到蓋子。" },
    zh_CN = { "凤凰生发水", "倒在哪里，哪里就长毛。瓶盖请拧紧。也别滴在瓶盖上。" } },
  LifeEssence = {
    en = { "Life essence", "Honey from the heart of a tree. One drop. It hums if you hold it to your ear, or you do." },
    zh = { "生命精華", "樹心裡的蜜，只有一滴。貼近耳邊會哼歌，也可能是你在哼。" },
    zh_CN = { "生命之露", "树心里的蜜，只有一滴。凑到耳边会哼歌，也可能是你在哼。" } },
}

local texts = {}
for name, languages in pairs(items) do
  texts[name], texts[name .. ".About"] = {}, {}
  for language, words in pairs(languages) do
    texts[name][language], texts[name .. ".About"][language] = words[1], words[2]
  end
end
return texts
