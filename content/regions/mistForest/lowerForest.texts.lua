-- The places of the lower mist forest and of the town in the trees, and what a board there says.
return {
  ["Location/MistForestEntry"] = { en = "The Cloakroom", zh = "寄衣處", zh_CN = "存衣处" },
  ["Location/MistForestMaze1"] = { en = "The Music Room", zh = "琴房", zh_CN = "琴房" },
  ["Location/MistForestBattleScene1"] = { en = "A Picnic for Six", zh = "六個人的野餐", zh_CN = "六个人的野餐" },
  ["Location/MistForestCave"] = { en = "The Cave That Nobody Mentions", zh = "不提也罷的山洞", zh_CN = "不提也罢的山洞" },
  ["Location/MistForestDeadEnd1"] = { en = "Only for a Minute", zh = "停一下就好", zh_CN = "就停一分钟" },
  ["Location/MistForestTownEntry"] = { en = "The Gate of Hammocks", zh = "吊床門", zh_CN = "吊床门" },
  ["Location/MistForestMiddleTreeHouses"] = { en = "Halfway Up", zh = "半樹腰", zh_CN = "半树腰" },
  ["Location/MistForestMiddleTreeHousesElderRoom"] = { en = "Two Chairs", zh = "兩張椅子", zh_CN = "两把椅子" },
  ["Location/MistForestShop"] = { en = "Hats, with or without", zh = "收帽子，有沒有頭都收", zh_CN = "收帽子，有头没头都收" },
  ["Location/MistForestHypnotistRoom"] = { en = "Half Past Five", zh = "五點半", zh_CN = "五点半" },
  ["Location/MistForestFountain"] = { en = "A Hero, from Hearsay", zh = "聽說來的英雄", zh_CN = "听说来的英雄" },
  ["MistForest/AFewMomentsLater"] = { en = "A few moments later", zh = "過了一會兒", zh_CN = "过了一会儿" },
}
