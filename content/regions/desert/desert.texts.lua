-- The places of the fourth day's long way to the castle.
return {
  ["Location/ToCastle2"] = { en = "The Night Coach", zh = "夜班馬車", zh_CN = "夜班马车" },
}
