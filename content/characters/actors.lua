-- Everybody who speaks. Scripts call them by the first word; the others are what stands on the ribbon, in the three
-- languages. Who has no name there is a voice. While one speaks, the character of his name is lit on the stage, or the
-- one that `figure` names: "Everybody" lights them all, "AsBefore" changes nothing.
local actors = {}
local function actor(name, en, zh, zh_CN)
  local new = { name = name, en = en or "", zh = zh or en or "", zh_CN = zh_CN or zh or en or "" }
  actors[#actors + 1] = new
  return new
end

-- Voices without a body
actor("Narrator").figure = "AsBefore"
actor("Page").figure = "AsBefore"
actor("Thought").figure = "AsBefore"
actor("Everybody", "Everybody", "眾人", "众人")
actor("Caption").figure = "Everybody"
actor("Voice", "A voice", "某個聲音", "某个声音")
actor("Reader", "The man who reads", "唸稿的人", "念稿的人")
actor("Father", "The Father", "神父")
actor("FalseFather", "The Father", "神父")
actor("NewFather", "The new Father", "新神父")
actor("Clockmaker", "Your father", "父親", "父亲")
actor("Crowd", "The crowd", "人群").figure = "Everybody"
actor("Together", "All together", "異口同聲", "异口同声").figure = "Everybody"

-- The road of the main story
actor("Vazev", "Vazev", "瓦澤夫", "瓦泽夫")
actor("Somebody", "Somebody", "某人").figure = "Vazev"  -- before he has read his name
actor("SellSword", "The Sellsword", "傭兵", "佣兵")
actor("Vasco", "Vasco", "瓦斯科")
actor("Meelia", "Meelia", "米莉亞", "米莉亚")
actor("Fisherman", "The Fisherman", "漁夫", "渔夫")
actor("UnknownWoman", "A passenger", "同車的女人", "同车的女人")
actor("Oni", "Oni", "鬼王丸")
actor("Witch", "Rosebeth", "蘿絲貝絲", "萝丝贝丝")
actor("TheSaint", "The Saint", "聖者", "圣者")
actor("SecretMan", "The man in the dream", "夢中人", "梦中人")
actor("Ninja", "Ninja", "忍者")
actor("Igor", "Igor", "伊戈爾", "伊戈尔")
actor("Drake", "Drake", "德雷克")
actor("LizardMan", "The Lizard", "蜥蜴人")
actor("Aelred", "Lord Aelred", "艾爾雷德領主", "艾尔雷德领主")

-- Joy Valley
actor("SmallDog", "Small Dog", "小狗")
actor("BigDog", "Big Dog", "大狗")
actor("SmallCaterpillar", "Small Caterpillar", "小毛蟲", "小毛虫")
actor("Christie", "Christie", "克莉絲蒂", "克莉丝蒂")
actor("Robert", "Robert", "羅伯特", "罗伯特")
actor("Gale", "Gale", "蓋兒", "盖儿")
actor("Laurel", "Laurel", "蘿瑞爾", "萝瑞尔")
actor("Yanny", "Yanny", "燕妮")
actor("Joe", "Joe", "小喬", "小乔")
actor("Warrior1", "The tall one", "高個子", "高个子")
actor("Warrior2", "The other one", "另一個", "另一个")
actor("PlazaMerchant1", "Merchant", "商人")
actor("BigCow", "Big Cow", "大牛")
actor("SmallCow", "Small Cow", "小牛")
actor("Haruko", "Haruko", "春子")
actor("Farmer", "The Farmer", "農夫", "农夫")
actor("MonitorNPC", "Meadow Guard", "草地守衛", "草地守卫")

-- Dungeon and shrine
actor("PigWarrior", "The Jailer", "獄卒", "狱卒")
actor("Demon", "The Demon", "惡魔", "恶魔")
actor("GhostCandy", "Candy Ghost", "糖果鬼")
actor("GhostFaceless", "Faceless Ghost", "無臉鬼", "无脸鬼")
actor("GhostThreeEyes", "Three-eyed Ghost", "三眼鬼")
actor("GhostLamp", "Lantern Ghost", "燈籠鬼", "灯笼鬼")
actor("GhostOldMan", "The Counter of Ghosts", "數鬼的老人", "数鬼的老人")

-- Forest and desert
actor("Navigator", "The Navigator", "領航員", "领航员")
actor("TreeMan", "The Tree Man", "樹人", "树人")
actor("Bard", "The Bard", "吟遊詩人", "吟游诗人")
actor("SpiderQueen", "The Spider Queen", "蜘蛛女王")
actor("DesertDemon", "The Desert Demon", "沙漠惡魔", "沙漠恶魔")
actor("JumpingBoy", "The jumping boy", "跳來跳去的男孩", "跳来跳去的男孩").figure = "Guganza"
actor("RopeMaker", "The rope maker", "繩匠", "绳匠").figure = "Baguer"
actor("MistForestElder", "The Elder", "長老", "长老")
actor("Guganza", "Guganza", "古甘薩", "古甘萨")
actor("Baguer", "Baguer", "巴格爾", "巴格尔")
actor("MistForestShopOwner", "Shop owner", "店主")
actor("MistForestHypnotist", "The Hypnotist", "催眠師", "催眠师")
actor("CaravanLeader", "The Caravan Leader", "商隊首領", "商队首领")

-- The castle
actor("FlyingSkull", "The sixth Aelred", "第六代艾爾雷德", "第六代艾尔雷德")
actor("Computer", "The Computer", "電腦", "电脑")
actor("Knight", "The Knight", "騎士", "骑士")
actor("HorseRider", "The Coachman", "車夫", "车夫")
actor("CrocodileMan", "The Crocodile", "鱷魚", "鳄鱼")
actor("HyenaMan", "The Hyena", "鬣狗")
actor("LionMan", "The Lion", "獅子", "狮子")
actor("PigeonMan", "The Pigeon", "鴿子", "鸽子")
actor("PigTina", "Tina", "蒂娜")
actor("CastleKnightA", "White Knight", "白騎士", "白骑士")
actor("CastleKnightB", "Black Knight", "黑騎士", "黑骑士")

-- Fifteen years later
actor("ShoeShinyBoySit", "Shoe-shine boy", "擦鞋童")
actor("ShoeShinyBoyStand", "Shoe-shine boy", "擦鞋童")
actor("oldMan", "An old man", "老人")
actor("RandomAdventurer", "Adventurer", "冒險者", "冒险者")
actor("PoorGirl", "The girl at the window", "窗邊的女孩", "窗边的女孩")

return actors
