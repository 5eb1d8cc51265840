-- Places on the roads.
return {
  ["Location/Towindmill"] = { en = "The Road to the Windmill", zh = "往風車的路", zh_CN = "去风车那边" },
}
