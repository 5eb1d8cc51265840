-- The places behind the red gate.
return {
  ["Location/JapaneseLoop"] = { en = "The Corridor", zh = "走廊", zh_CN = "走廊" },
  ["Location/MurderRoom"] = { en = "Supper", zh = "晚飯", zh_CN = "晚饭" },
  ["Location/DemonRoom"] = { en = "Somebody's Room", zh = "誰的房間", zh_CN = "不知谁的屋子" },
}
