-- The places behind the red gate.
return {
  ["Location/DemonRoom"] = { en = "Somebody's Room", zh = "誰的房間", zh_CN = "不知谁的屋子" },
}
