-- Places in the mushroom forest, and what the lock says.
return {
  ["Location/MushroomForest1_1"] = { en = "The Mushroom Forest", zh = "蘑菇森林", zh_CN = "蘑菇森林" },
  ["Location/CaveInMushroomForest"] = { en = "Somebody's Bedroom", zh = "某人的臥室", zh_CN = "某人的卧室" },
  ["Location/MushroomForestBR"] = { en = "Gale's Clearing", zh = "蓋兒的空地", zh_CN = "盖儿的空地" },
  PasswordCorrect = { en = "Click.", zh = "喀。", zh_CN = "咔嗒。" },
  LeaveTheLock = { en = "Leave it", zh = "先不管它", zh_CN = "先不管它" },
  PasswordWrong = { en = "No.", zh = "不是。", zh_CN = "不对。" },
}
