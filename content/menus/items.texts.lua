-- Names and descriptions of what the player carries: { name, what is to be said about it } in each language.
local items = {
  Coin = {
    en = { "Coin", "Good everywhere in Joy Valley. The V stands for Valley, says the Valley." },
    zh = { "硬幣", "歡樂谷內一律通用。上面的 V 是「谷」的意思，谷裡的人都這麼說。" },
    zh_CN = { "钱币", "欢乐谷走到哪儿都能花。正面那个 V 据说就是“谷”字，当地人说的。" } },
  Katana = {
    en = { "Katana", "It stood in the corner of your cell. Whoever locked you in wanted to be fair about it." },
    zh = { "武士刀", "就擱在牢房的角落。關你的人，大概也想講點公道。" },
    zh_CN = { "武士刀", "靠在牢房墙角。把你关进来的那位，多少还算讲究。" } },
  TheNoteInTheMouth = {
    en = {
      "Note from your mouth",
      "VED OVID IREZAV. You woke up with it between your teeth.\n\nThe ink has gone through. The middle has gone down.",
    },
    zh = { "嘴裡的字條", "VED OVID IREZAV。你醒來時，它正咬在你牙縫裡。\n\n墨水透到了背面，中間那幾個字母，你大概嚥下去了。" },
    zh_CN = { "含在嘴里的纸条", "VED OVID IREZAV。一睁眼，嘴里就叼着它。\n\n墨渗到背面去了。中间几个字母进了你肚子。" } },
  DungeonKey = {
    en = {
      "Dungeon key",
      "Buried in a cell, by somebody who was inside it. He must have been a patient man, or a very short-sighted one.",
    },
    zh = { "地牢鑰匙", "埋在牢房的土裡，埋它的人也在牢房裡。不是太有耐心，就是太沒眼光。" },
    zh_CN = { "地牢钥匙", "有人坐着牢，把钥匙埋进了自己脚下。要么特别沉得住气，要么特别想不开。" } },
  DrakeJournalName1 = {
    en = {
      "Drake's journal, first page",
      "\"If you are reading this, I am the skeleton on your left. Don't mind me. Mind the eyes.\"",
    },
    zh = { "德雷克日記・首頁", "「你若讀到這頁，左手邊那副骨頭就是我。別在意我，多在意那些眼睛。」" },
    zh_CN = { "德雷克日记 第一页", "“既然你在看，那你左边那堆骨头就是在下。不用管我，当心眼睛就行。”" } },
  DrakeJournalName2 = {
    en = {
      "Drake's journal, second page",
      "\"At the second fork go right. I went left. The ceiling has strong views on people who go left.\"",
    },
    zh = { "德雷克日記・次頁", "「第二個岔口走右邊。我走了左邊。天花板對走左邊的人很有意見。」" },
    zh_CN = { "德雷克日记 第二页", "“到第二个岔口往右拐。我当时往左。往左拐的人，上头都不太待见。”" } },
  DrakeJournalName3 = {
    en = {
      "Drake's journal, third page",
      "\"The door opens once in every age. I have seen it open nine times, which is odd, as I am thirty-four.\"",
    },
    zh = { "德雷克日記・第三頁", "「那扇門每個世代只開一次。我看它開過九次。怪就怪在，我才三十四歲。」" },
    zh_CN = { "德雷克日记 第三页", "“一个纪元里，那道门只开一回。我见过九回了。可我今年才三十四，这账算不平。”" } },
  DrakeJournalName4 = {
    en = { "Drake's journal, last page", "It is blank, and signed.\n\nHe has left you the pencil." },
    zh = { "德雷克日記・末頁", "整頁空白，只簽了名。\n\n鉛筆他留給你了。" },
    zh_CN = { "德雷克日记 最后一页", "一个字没写，名倒是签好了。\n\n还给你留了支铅笔。" } },
  Ruby = {
    en = { "Ruby", "Red, cut, and warmer than a stone should be. Shopkeepers smile at it before they smile at you." },
    zh = { "紅寶石", "殷紅，切工很好，摸起來比石頭該有的溫度還暖。老闆們會先對它笑，再對你笑。" },
    zh_CN = { "红宝石", "红得透亮，拿在手里还发热，石头不该这样。掌柜见了它先赔笑，然后才看见你。" } },
  HealingStone = {
    en = {
      "Healing stone",
      "Somebody hid it behind a riddle of water and three stones. It closes wounds. It has no opinion on how you got them.",
    },
    zh = { "治癒之石", "有人拿水和三塊石頭擺了道謎題，把它藏在後頭。傷口它會治，怎麼傷的，它不過問。" },
    zh_CN = { "疗伤石", "藏在一道用水和三块石头出的难题后面。伤口包好，来历不问。" } },
  BrokenMask = {
    en = { "Broken mask", "A ninja's face, in two pieces. The one underneath looked tired." },
    zh = { "碎裂的面具", "忍者的臉，碎成兩半。底下那張看起來很累。" },
    zh_CN = { "破面具", "忍者的门面，如今一分为二。里头那张脸，像是好几天没合眼。" } },
  Fish = {
    en = { "Fish", "Cut out of the air above the sea. It still looks surprised. So does the fisherman." },
    zh = { "魚", "在海面上凌空斬下的。牠到現在還一臉驚訝，漁夫也是。" },
    zh_CN = { "鱼", "从半空里砍下来的。鱼没想到，打鱼的也没想到。" } },
  Beef = {
    en = { "Beef", "The fisherman's price for the truth. One of you knew the cow." },
    zh = { "牛肉", "漁夫說真話的價碼。你們倆之中，有一個認識那頭牛。" },
    zh_CN = { "牛肉", "渔夫开口就要这个，不见牛肉不说实话。这牛，你还见过面呢。" } },
  ChurchBadge = {
    en = {
      "Badge of the church",
      "For benefactors of Joy Valley. It lay on the steps. Nobody seems to miss it, or the benefactor.",
    },
    zh = { "教會徽章", "頒給歡樂谷的恩人。它掉在教堂台階上，沒人來找，也沒人找那位恩人。" },
    zh_CN = { "教堂徽章", "给欢乐谷大善人戴的。掉在台阶上没人捡，善人丢了也没人找。" } },
  KeyOfEverything = {
    en = {
      "Key of everything",
      "Opens anything, says Christie. It is sold out, says Christie, and was never in stock.",
    },
    zh = { "萬物之鑰", "克莉絲蒂說，什麼都打得開。克莉絲蒂又說，賣完了，而且從沒進過貨。" },
    zh_CN = { "万能钥匙", "克莉丝蒂说没有它开不了的锁。克莉丝蒂还说，货已售罄，不过也没到过货。" } },
  MonsterGrowthHormone = {
    en = { "Monster growth hormone", "For larger monsters. The label doesn't say who has ever wanted one." },
    zh = { "怪物生長激素", "讓怪物長得更大。標籤上沒寫到底是誰需要。" },
    zh_CN = { "怪物催长剂", "一针下去，怪物大一圈。至于谁嫌怪物小，说明书上没提。" } },
  SeahorseNerve = {
    en = { "Seahorse nerve", "A single nerve in a jar. Seahorses are calm without it. So would you be." },
    zh = { "海馬神經", "罐子裡泡著一根神經。少了它，海馬變得很平靜。換作是你也一樣。" },
    zh_CN = { "海马的神经", "玻璃罐里就这么一根。海马没了它，反倒什么都不慌了。" } },
  FarewellLetter = {
    en = {
      "Farewell letter",
      "Sealed, and addressed to nobody. Someone got as far as goodbye and found that this was all.",
    },
    zh = { "訣別信", "封了蠟，沒寫收信人。寫到再見兩個字，才發現要說的也就這些。" },
    zh_CN = { "告别信", "火漆封口，没写给谁。提笔写了声再见，一看，该说的都说完了。" } },
  UnknownKey = {
    en = { "Unknown key", "Joe sold it to you. It opens something. That's the beauty." },
    zh = { "不明鑰匙", "小喬賣你的。總有東西打得開，妙就妙在這裡。" },
    zh_CN = { "来路不明的钥匙", "小乔卖给你的。它肯定能开个什么，美就美在这儿。" } },
  AmazingLeaf = {
    en = { "Amazing leaf", "The small caterpillar's lunch. Chew it slowly. Then duck." },
    zh = { "神奇的葉子", "小毛蟲的午餐。請細嚼慢嚥，然後低頭閃避。" },
    zh_CN = { "了不起的叶子", "小毛虫省下来的午饭。慢慢嚼，嚼完记得躲。" } },
  UndefinedKey = {
    en = { "Undefined key", "Each time you look it has other teeth. Joe charged extra for that." },
    zh = { "未定義的鑰匙", "每看一眼，齒形就不一樣。小喬為此多收了你錢。" },
    zh_CN = { "没谱的钥匙", "齿儿一会儿一个样。小乔说这叫升级款，得加钱。" } },
  Relic = {
    en = {
      "Relic",
      "A bronze wheel, stolen from a shrine. It shows you things when you touch it. The writing says: put it back.",
    },
    zh = { "聖物", "從神社偷出來的青銅輪。碰它就會看見東西。上面的文字寫著：放回去。" },
    zh_CN = { "遗物", "青铜轮子，神社里偷来的。手一搭上去，眼前就有画面。上头刻着一行字：放回原处。" } },
  HellFlowerPaint = {
    en = { "Hellflower paint", "A red that never dries. Painters love it, as long as they are painting." },
    zh = { "地獄花顏料", "永遠不會乾的紅。畫家愛極了，只要還沒畫完。" },
    zh_CN = { "地狱花颜料", "这红色涂上去就不干。画画的都说好，说好的都还在画。" } },
  LightningStone = {
    en = { "Lightning stone", "It lay behind the demon. There is weather in it. Your blade has begun to listen." },
    zh = { "閃電石", "藏在惡魔身後。石頭裡有天氣，你的刀已經聽得懂了。" },
    zh_CN = { "雷石", "恶魔守着的就是它。里头成天打雷，你的刀听着听着就学会了。" } },
  GhostBusinessCard = {
    en = { "Ghost's business card", "\"Old Man. Counting since the beginning.\" There is no address. He'll find you." },
    zh = { "鬼的名片", "「老人。自始計數。」沒有地址，他自會來找你。" },
    zh_CN = { "鬼名片", "“老头儿，专业记账，开天辟地至今。”没留住址，反正他找得着你。" } },
  LabInvitation = {
    en = { "Invitation to a laboratory", "\"We request the pleasure of your company. Please come as you were.\"" },
    zh = { "實驗室邀請函", "「敬邀大駕光臨。服裝不拘，過去的樣子即可。」" },
    zh_CN = { "实验室请柬", "“恭候光临。不必打扮，您以前什么样就什么样来。”" } },
  NinjaDaily = {
    en = {
      "Ninja's diary",
      "\"Monday: hid. Tuesday: hid. Wednesday: brother dead. Rain.\" The rest of the week is missing, because of you.",
    },
    zh = { "忍者日誌", "「週一：躲。週二：躲。週三：兄亡，有雨。」這週剩下的日子沒了，是你的緣故。" },
    zh_CN = { "忍者的日记", "“周一，藏着。周二，藏着。周三，哥哥没了。下雨。”后面没有了。因为碰上了你。" } },
  OldPhotoLeft = {
    en = { "Old photograph, left half", "A boy under half a blanket. He is looking at somebody who has been torn off." },
    zh = { "舊照片（左半）", "半條毯子下的男孩。他看著的那個人，被撕掉了。" },
    zh_CN = { "老相片左半张", "一个小男孩，盖着半床毯子，扭头在看谁。看的那位撕没了。" } },
  OldPhotoRight = {
    en = {
      "Old photograph, right half",
      "A girl under the other half of the blanket. She has his nose, and most of the blanket.",
    },
    zh = { "舊照片（右半）", "毯子另一半下的女孩。鼻子和他一個樣，毯子倒是搶走一大半。" },
    zh_CN = { "老相片右半张", "剩下那半床毯子归了个小姑娘。鼻子跟他一模一样，毯子占得比他多。" } },
  PoisonDagger = {
    en = { "Poison dagger", "Christie never sold it. The edge is clean. Somebody has been looking after it." },
    zh = { "毒匕首", "克莉絲蒂唯一不賣的東西。刃口乾淨，看得出一直有人保養。" },
    zh_CN = { "淬毒匕首", "克莉丝蒂什么都卖，就这个不卖。刀口擦得锃亮，她没少下功夫。" } },
  BrokenChickToy = {
    en = {
      "Broken chick",
      "Wind it up and it walks in a circle, then falls over. It has been here longer than the people.",
    },
    zh = { "壞掉的小雞", "上了發條就繞圈走，走完便倒下。它待在這裡的時間，比人還久。" },
    zh_CN = { "坏了的发条小鸡", "拧几圈，它转一圈，然后栽倒。这屋里的人换了几茬，它还在。" } },
  HarpyBone = {
    en = { "Harpy's bone", "Light, hollow, and it wore a ring. You know whose." },
    zh = { "鷹女的骨頭", "很輕，中空，上頭還套著一枚戒指。你知道是誰的。" },
    zh_CN = { "鹰身女妖的骨头", "轻飘飘的，里头是空的，外头戴着戒指。戒指的主人，你见过。" } },
  SpiderQueenLeg = {
    en = {
      "Leg of the spider queen",
      "One of eight. Her husband asked whether she had said anything. \"Dinner,\" you told him.",
    },
    zh = { "蜘蛛女王的腳", "八隻裡的一隻。她丈夫問，她最後說了什麼。你說：「開飯了。」" },
    zh_CN = { "蜘蛛女王的腿", "八条当中的一条。她男人打听她临走留了什么话。你照实说了：“吃饭。”" } },
  HemomorphElixir = {
    en = { "Hemomorph elixir", "It makes blood forget. There is one bottle, and there are more than one of everybody." },
    zh = { "血變靈藥", "能讓血忘記一切。藥只有一瓶，需要它的人可不只一個。" },
    zh_CN = { "化血灵药", "喝下去，血就什么都不记得了。统共一瓶。排队的人嘛，您自己数。" } },
  PhoenixHairTonic = {
    en = { "Phoenix hair tonic", "Grows hair on anything. Keep the lid on. Keep it off the lid." },
    zh = { "鳳凰生髮水", "倒在哪裡，哪裡就長毛。蓋子請蓋好，也別滴到蓋子。" },
    zh_CN = { "凤凰牌生发水", "石头抹了也长头发。瓶盖记得拧紧。瓶盖要是长毛了，概不退换。" } },
  LifeEssence = {
    en = { "Life essence", "Honey from the heart of a tree. One drop. It hums if you hold it to your ear, or you do." },
    zh = { "生命精華", "樹心裡的蜜，只有一滴。貼近耳邊會哼歌，也可能是你在哼。" },
    zh_CN = { "生命之露", "大树心头的一滴蜜。凑到耳边有人哼曲儿，听着像你自己。" } },
}

local texts = {}
for name, languages in pairs(items) do
  texts[name], texts[name .. ".About"] = {}, {}
  for language, words in pairs(languages) do
    texts[name][language], texts[name .. ".About"][language] = words[1], words[2]
  end
end
return texts
