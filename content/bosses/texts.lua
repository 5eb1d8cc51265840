-- What bosses say in the middle of a fight. "Again": the player has died here before; "Wins": he is nearly done for;
-- "Dies": the finishing blow has fallen.
return {
  -- the jailer, who speaks like a form
  JailerWithoutHelmet = {
    en = "One helmet. Returned damaged.",
    zh = "頭盔一頂。歸還時已損壞。", zh_CN = "头盔一顶。归还时已损坏。",
  },
  JailerBleeds = {
    en = "Complaints in writing, please. Blood is fine.",
    zh = "投訴請以書面提出。用血寫也可以。", zh_CN = "投诉请以书面提出。用血写也可以。",
  },
  JailerHalf = { en = "This goes down as overtime.", zh = "這要算加班。", zh_CN = "这得算加班。" },
  JailerWithoutAxe = {
    en = "My colleague is off duty. Allow me.", zh = "同事已下班。由本人代勞。", zh_CN = "同事已下班。由本人代劳。",
  },
  JailerWins = {
    en = "You look finished. You may leave.",
    zh = "您看起來完了。可以離開了。", zh_CN = "您看起来完了。可以离开了。",
  },
  JailerWithoutApron = { en = "My eyes are up here.", zh = "請看著我的臉。", zh_CN = "麻烦您往上看。" },
  -- the ninja with the diary
  NinjaHeals = { en = "Wounded. Crossed that out.", zh = "受了傷。那行劃掉。", zh_CN = "受伤了。那行划掉。" },
  NinjaWithoutMask = {
    en = "Rain on my face. So it does rain.",
    zh = "臉上有雨。原來真的在下。", zh_CN = "脸上有雨。原来真在下。",
  },
  NinjaWithoutRightArm = { en = "Will write with the left.", zh = "往後用左手寫。", zh_CN = "以后用左手写。" },
  NinjaWithoutLeftArm = { en = "One sleeve less to wash.", zh = "少洗一隻袖子。", zh_CN = "少洗一只袖子。" },
  NinjaWithoutArms = { en = "Will dictate.", zh = "往後用唸的。", zh_CN = "以后口述。" },
  NinjaWins = {
    en = "Stranger nearly done. Left the date open.",
    zh = "陌生人快不行了。日期先空著。", zh_CN = "陌生人快不行了。日期先空着。",
  },
  -- his brother with the sword, who keeps a diary too; `Player` when it is the player who bleeds
  NinjaEasyBossHPBlow30 = {
    en = "Arm still asleep. Envied it.",
    zh = "手還在睡。羨慕。", zh_CN = "手还在睡。羡慕。",
  },
  NinjaEasyPlayerHPBlow30 = {
    en = "He takes no notes. Pity.",
    zh = "他沒做筆記。可惜。", zh_CN = "他没做笔记。可惜。",
  },
  NinjaEasyBossKilled = {
    en = "Rest of me asleep, too.",
    zh = "其餘的我，也睡了。", zh_CN = "其余的我，也睡了。",
  },
  NinjaHardBossHPBlow30 = {
    en = "Today: one visitor. He stayed too long.", zh = "今日：訪客一名。待得太久。", zh_CN = "今日：访客一名。待得太久。",
  },
  NinjaHardPlayerHPBlow30 = {
    en = "Brother lasted longer.",
    zh = "哥哥撐得比較久。", zh_CN = "哥哥撑得比他久。",
  },
  NinjaHardLB = { en = "Found the stone. In his hand.", zh = "找到石頭了。在他手上。", zh_CN = "找到石头了。在他手里。" },
  NinjaHardBossKilled = {
    en = "Last page: blank. It says so.",
    zh = "末頁：空白。上面這麼寫。", zh_CN = "末页：空白。上面这么写。",
  },
  -- the knight, when the shield shows his order, and when it is gone
  KnightOrder = {
    en = "Nobody passes. I have it in writing.",
    zh = "誰都不准過。白紙黑字。", zh_CN = "谁都不许过。白纸黑字。",
  },
  KnightOpen = {
    en = "The door is open. Please close it.",
    zh = "門開著。請隨手關上。", zh_CN = "门开着。请随手关上。",
  },
  KnightAgain = { en = "You are dead. It has been entered.", zh = "你死了。已經登記。", zh_CN = "你死了。已经登记。" },
  KnightWins = {
    en = "You may die here. Nobody has forbidden it.",
    zh = "你可以死在這裡。沒有人禁止。", zh_CN = "你可以死在这里。没有人禁止。",
  },
  KinghtDeadText = {
    en = "The corridor is free. There is no corridor.",
    zh = "走廊通了。沒有走廊。", zh_CN = "走廊通了。没有走廊。",
  },
  -- Joe, from behind the chest, each time a lamp goes out
  FrogOnce = { en = "Going once!", zh = "第一次！", zh_CN = "一次！" },
  FrogTwice = { en = "Going twice!", zh = "第二次！", zh_CN = "两次！" },
  FrogSold = { en = "Sold!", zh = "成交！", zh_CN = "成交！" },
  FrogHint = { en = "Wrong lot! Bid on the lamps!", zh = "標錯了！要標的是那幾盞燈！", zh_CN = "拍错了！拍的是那几盏灯！" },
  FrogWins = {
    en = "Stay alive! You're the only bidder!",
    zh = "撐住！出價的只有你！", zh_CN = "撑住！出价的只有你！",
  },
  -- Rosebeth, with feathers
  HarpyWithOneWing = {
    en = "Thank you. They never fitted.",
    zh = "謝謝。本來就不合身。", zh_CN = "谢谢。本来就不合身。",
  },
  HarpyOnFoot = {
    en = "He and I used to walk here.",
    zh = "我和他以前常來這裡散步。", zh_CN = "我和他以前常来这里散步。",
  },
  HarpyAgain = { en = "We have said goodbye already.", zh = "我們已經道別過了。", zh_CN = "我们已经道别过了。" },
  HarpyWins = {
    en = "Do lie down. You'd be soft, in a nest.",
    zh = "請躺下。你鋪在窩裡會很軟。", zh_CN = "请躺下。您铺在窝里会很软。",
  },
  HarpyDies = { en = "Thank you. You may let go.", zh = "謝謝。你可以放開了。", zh_CN = "谢谢。您可以放开了。" },
  -- the demon, in the player's own voice
  DemonWithoutWeapon = {
    en = "You never knew how to hold it.",
    zh = "你從來就不會握刀。", zh_CN = "你从来就不会拿刀。",
  },
  DemonWithoutLeftArm = {
    en = "That was your good arm.",
    zh = "那是你比較好用的那隻手。", zh_CN = "那是你使惯了的那只手。",
  },
  DemonWithoutRightArm = {
    en = "I only wanted to hold something.",
    zh = "我只是想抓住點什麼。", zh_CN = "我只是想抓住点什么。",
  },
  DemonWithoutLeg = { en = "Now I shall have to lean on you.", zh = "這下得靠著你了。", zh_CN = "这下我得靠着你了。" },
  DemonWins = {
    en = "Don't worry. I'll go on being you.",
    zh = "別擔心。我會繼續當你。", zh_CN = "别担心。我会继续当你。",
  },
  -- the centaur, who drives
  CentaurFeeds = { en = "Eat. It's a long way.", zh = "吃吧。路還長。", zh_CN = "吃吧。路还长。" },
  CentaurHead = {
    en = "Please don't speak to the driver.",
    zh = "行車中，請勿與駕駛交談。", zh_CN = "行车途中，请勿与司机交谈。",
  },
  CentaurAgain = { en = "Ah. A return ticket.", zh = "啊。您買的是來回票。", zh_CN = "啊。您买的是往返票。" },
  CentaurWins = { en = "Getting off already?", zh = "這就要下車了？", zh_CN = "这就要下车了？" },
  CentaurLast = { en = "Last stop. Mind the gap.", zh = "終點站。小心腳下的空隙。", zh_CN = "终点站。请小心空隙。" },
  CentaurDies = { en = "All change, please.", zh = "請全部下車。", zh_CN = "请全部下车。" },
  -- the Saint, each time that he has taken everybody further up
  TheSaintBossInSpace = {
    en = "Nobody is lost up here, my son. There is nowhere else to be.",
    zh = "上頭這裡沒有人會迷失，孩子。也沒有別處可去。", zh_CN = "上面没有人走丢，孩子。也没有别处可去。",
  },
  TheSaintBossInSpace2 = {
    en = "Listen. Not one complaint.",
    zh = "你聽。沒有一句怨言。", zh_CN = "你听。没有一句怨言。",
  },
  TheSaintBossInHeaven = { en = "They all said yes.", zh = "他們全都答應了。", zh_CN = "他们全都答应了。" },
  TheSaintBossInHeaven2 = {
    en = "I kept your place. Twice.",
    zh = "你的位子，我替你留著。留了兩次。", zh_CN = "你的位子，我替你留着。留了两次。",
  },
  TheSaintAgain = { en = "You left without a word, my son. We were worried.", zh = "你不告而別，孩子。我們都很擔心。",
    zh_CN = "你不告而别，孩子。我们都很担心。" },
  TheSaintWins = {
    en = "Don't be afraid, my son. It's only everybody.",
    zh = "別怕，孩子。只是所有人而已。", zh_CN = "别怕，孩子。只是所有人而已。",
  },
  -- the spider queen, who expects somebody else
  QueenArrives = { en = "You're late. Wash your hands.", zh = "來晚了。先去洗手。", zh_CN = "来晚了。先去洗手。" },
  QueenCallsChildren = { en = "Children! Company.", zh = "孩子們，有客人。", zh_CN = "孩子们！来客人了。" },
  QueenWithoutCutlery = { en = "Then we'll eat with our fingers.", zh = "那就用手抓吧。", zh_CN = "那就用手抓吧。" },
  QueenWithoutCandles = { en = "Who blew out the candles?", zh = "誰把蠟燭吹熄了？", zh_CN = "谁把蜡烛吹灭了？" },
  QueenAgain = { en = "Back for seconds?", zh = "再來一碗？", zh_CN = "再来一碗？" },
  QueenWins = { en = "You're pale. Eat something.", zh = "你臉色好白。吃點東西。", zh_CN = "你脸色很白。吃点东西。" },
  QueenLast = { en = "It's getting cold.", zh = "菜要涼了。", zh_CN = "菜要凉了。" },
  -- the lizard, who goes to the half
  LizardItches = {
    en = "At last. That face itched for an age.",
    zh = "終於。那張臉癢了我一整個世代。", zh_CN = "终于。那张脸痒了我一整个纪元。",
  },
  LizardThings = {
    en = "All of these have killed me. The spoon took longest.",
    zh = "這些都殺過我。湯匙花的時間最久。", zh_CN = "这些都杀过我。勺子花的时间最长。",
  },
  LizardMonuments = {
    en = "Mind the monuments. I voted against them.",
    zh = "小心紀念碑。當年我投了反對票。", zh_CN = "当心纪念碑。当年我投了反对票。",
  },
  LizardNearlyHalf = {
    en = "Nearly there. You're doing it nicely.",
    zh = "快到一半了。你做得很好。", zh_CN = "快到一半了。你做得很好。",
  },
  LizardAgain = { en = "You again. I had just put the spade away.", zh = "又是你。我才剛把鏟子收好。", zh_CN = "又是你。我刚把铁锹收好。" },
  LizardWins = {
    en = "Careful. I hate digging.",
    zh = "小心點。我討厭挖土。", zh_CN = "当心。我讨厌挖土。",
  },
  -- Igor at seventy, through the glass; he can't remember whether he has told you
  MachineWipers = {
    en = "That was meant to be the wipers. Have I told you?",
    zh = "那本來該是雨刷。我跟你說過了嗎？", zh_CN = "那本来应该是雨刷。我跟您说过了吗？",
  },
  MachineLight = {
    en = "Ah, the light. No. Kindly duck.",
    zh = "啊，是燈。不對。麻煩蹲下。", zh_CN = "啊，是灯。不对。麻烦蹲下。",
  },
  MachineWithoutGun = {
    en = "Thank you. I never found the switch.",
    zh = "謝謝。我一直找不到開關。", zh_CN = "谢谢。我一直找不到开关。",
  },
  MachineClock = {
    en = "Not the clock. I have it on loan, from you.",
    zh = "別砍鐘。那是跟你借的。", zh_CN = "别砍钟。那是跟您借的。",
  },
  MachineAgain = { en = "You're alive. Or haven't we had that yet?", zh = "你還活著。還是那件事還沒發生？",
    zh_CN = "您还活着。还是那件事还没发生？" },
  MachineWins = {
    en = "You look poorly. You did last time, too.",
    zh = "你氣色不好。上次也是。", zh_CN = "您气色不好。上次也是。",
  },
  MachineDies = { en = "Oh. So that's the brake.", zh = "噢。原來這個是煞車。", zh_CN = "哦。原来这个是刹车。" },
}
