-- Places that one sees asleep.
return {
  ["Location/Tibet"] = { en = "Under the Bitten Peak", zh = "缺角的山下", zh_CN = "缺口山下" },
  ["Location/Training"] = { en = "The Yard at the Bottom of Your Sleep", zh = "睡夢最底下的院子", zh_CN = "睡梦底下的院子" },
  ["Location/Home"] = { en = "Home", zh = "家", zh_CN = "家" },
  TutorialBV = {
    en = "A new one hangs at the side. Use it, and let them hit you.",
    zh = "旁邊多了一樣本事。用上它，然後讓他們打。",
    zh_CN = "旁边多了一样本领。用上它，然后让他们打。",
  },
}
