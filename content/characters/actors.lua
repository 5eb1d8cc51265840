-- Everybody who speaks. Scripts call them by the second word; the others are what stands on the ribbon, in the three
-- languages. Who has no name there is a voice. While one speaks, the character of his name is lit on the stage, or the
-- one that `figure` names: "Everybody" lights them all, "AsBefore" changes nothing.
local actors = {}
local function actor(id, name, en, zh, zh_CN)
  local new = { id = id, name = name, en = en or "", zh = zh or en or "", zh_CN = zh_CN or zh or en or "" }
  actors[#actors + 1] = new
  return new
end

-- Voices without a body
actor(1, "Narrator").figure = "AsBefore"
actor(4, "Page").figure = "AsBefore"
actor(5, "Thought").figure = "AsBefore"
actor(6, "Everybody", "Everybody", "眾人", "众人")
actor(16, "Caption").figure = "Everybody"
actor(19, "Voice", "A voice", "某個聲音", "某个声音")
actor(20, "Reader", "The man who reads", "唸稿的人", "念稿的人")
actor(24, "Father", "The Father", "神父")
actor(25, "FalseFather", "The Father", "神父")
actor(26, "NewFather", "The new Father", "新神父")
actor(27, "Clockmaker", "Your father", "父親", "父亲")
actor(32, "Crowd", "The crowd", "人群").figure = "Everybody"
actor(71, "Together", "All together", "異口同聲", "异口同声").figure = "Everybody"

-- The road of the main story
actor(10, "Vazev", "Vazev", "瓦澤夫", "瓦泽夫")
actor(103, "Somebody", "Somebody", "某人").figure = "Vazev"  -- before he has read his name
actor(2, "SellSword", "The Sellsword", "傭兵", "佣兵")
actor(3, "Vasco", "Vasco", "瓦斯科")
actor(7, "Meelia", "Meelia", "米莉亞", "米莉亚")
actor(8, "Fisherman", "The Fisherman", "漁夫", "渔夫")
actor(9, "UnknownWoman", "A passenger", "同車的女人", "同车的女人")
actor(13, "Oni", "Oni", "鬼王丸")
actor(14, "Witch", "Rosebeth", "蘿絲貝絲", "萝丝贝丝")
actor(28, "TheSaint", "The Saint", "聖者", "圣者")
actor(58, "SecretMan", "The man in the dream", "夢中人", "梦中人")
actor(64, "Ninja", "Ninja", "忍者")
actor(65, "Igor", "Igor", "伊戈爾", "伊戈尔")
actor(68, "Drake", "Drake", "德雷克")
actor(69, "LizardMan", "The Lizard", "蜥蜴人")
actor(102, "Aelred", "Lord Aelred", "艾爾雷德領主", "艾尔雷德领主")

-- Joy Valley
actor(11, "SmallDog", "Small Dog", "小狗")
actor(12, "BigDog", "Big Dog", "大狗")
actor(15, "SmallCaterpillar", "Small Caterpillar", "小毛蟲", "小毛虫")
actor(17, "Christie", "Christie", "克莉絲蒂", "克莉丝蒂")
actor(18, "Robert", "Robert", "羅伯特", "罗伯特")
actor(21, "Gale", "Gale", "蓋兒", "盖儿")
actor(22, "Laurel", "Laurel", "蘿瑞爾", "萝瑞尔")
actor(23, "Yanny", "Yanny", "燕妮")
actor(31, "Joe", "Joe", "小喬", "小乔")
actor(54, "Warrior1", "The tall one", "高個子", "高个子")
actor(55, "Warrior2", "The other one", "另一個", "另一个")
actor(56, "PlazaMerchant1", "Merchant", "商人")
actor(60, "BigCow", "Big Cow", "大牛")
actor(61, "SmallCow", "Small Cow", "小牛")
actor(63, "Haruko", "Haruko", "春子")
actor(66, "Farmer", "The Farmer", "農夫", "农夫")
actor(70, "MonitorNPC", "Meadow Guard", "草地守衛", "草地守卫")

-- Dungeon and shrine
actor(29, "PigWarrior", "The Jailer", "獄卒", "狱卒")
actor(37, "Demon", "The Demon", "惡魔", "恶魔")
actor(45, "GhostCandy", "Candy Ghost", "糖果鬼")
actor(46, "GhostFaceless", "Faceless Ghost", "無臉鬼", "无脸鬼")
actor(47, "GhostThreeEyes", "Three-eyed Ghost", "三眼鬼")
actor(50, "GhostLamp", "Lantern Ghost", "燈籠鬼", "灯笼鬼")
actor(51, "GhostOldMan", "The Counter of Ghosts", "數鬼的老人", "数鬼的老人")

-- Forest and desert
actor(30, "Navigator", "The Navigator", "領航員", "领航员")
actor(33, "TreeMan", "The Tree Man", "樹人", "树人")
actor(34, "Bard", "The Bard", "吟遊詩人", "吟游诗人")
actor(35, "SpiderQueen", "The Spider Queen", "蜘蛛女王")
actor(36, "DesertDemon", "The Desert Demon", "沙漠惡魔", "沙漠恶魔")
actor(75, "JumpingBoy", "The jumping boy", "跳來跳去的男孩", "跳来跳去的男孩").figure = "Guganza"
actor(76, "RopeMaker", "The rope maker", "繩匠", "绳匠").figure = "Baguer"
actor(77, "MistForestElder", "The Elder", "長老", "长老")
actor(78, "Guganza", "Guganza", "古甘薩", "古甘萨")
actor(79, "Baguer", "Baguer", "巴格爾", "巴格尔")
actor(80, "MistForestShopOwner", "Shop owner", "店主")
actor(81, "MistForestHypnotist", "The Hypnotist", "催眠師", "催眠师")
actor(86, "CaravanLeader", "The Caravan Leader", "商隊首領", "商队首领")

-- The castle
actor(38, "FlyingSkull", "The sixth Aelred", "第六代艾爾雷德", "第六代艾尔雷德")
actor(39, "Computer", "The Computer", "電腦", "电脑")
actor(40, "Knight", "The Knight", "騎士", "骑士")
actor(87, "HorseRider", "The Coachman", "車夫", "车夫")
actor(89, "CrocodileMan", "The Crocodile", "鱷魚", "鳄鱼")
actor(90, "HyenaMan", "The Hyena", "鬣狗")
actor(91, "LionMan", "The Lion", "獅子", "狮子")
actor(92, "PigeonMan", "The Pigeon", "鴿子", "鸽子")
actor(93, "PigTina", "Tina", "蒂娜")
-- Two knights at their board: they count as others in each room.
for i, id in ipairs { 94, 95, 97, 99 } do
  actor(id, "CastleKnightA" .. (i > 1 and i or ""), "White Knight", "白騎士", "白骑士").figure = "CastleKnightA"
end
for i, id in ipairs { 96, 98, 100 } do
  actor(id, "CastleKnightB" .. (i > 1 and i or ""), "Black Knight", "黑騎士", "黑骑士").figure = "CastleKnightB"
end

-- Fifteen years later
actor(42, "ShoeShinyBoySit", "Shoe-shine boy", "擦鞋童")
actor(43, "ShoeShinyBoyStand", "Shoe-shine boy", "擦鞋童")
actor(44, "oldMan", "An old man", "老人")
actor(107, "RandomAdventurer", "Adventurer", "冒險者", "冒险者")
actor(108, "PoorGirl", "The girl at the window", "窗邊的女孩", "窗边的女孩")

return actors
