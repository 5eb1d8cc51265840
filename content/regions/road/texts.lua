-- Places on the roads, and what is written there.
return {
  ["Location/Towindmill"] = { en = "The Road to the Windmill", zh = "往風車的路", zh_CN = "去风车的路" },
  ["Location/Towindmill1_4"] = { en = "The Windmill", zh = "風車", zh_CN = "风车" },
  ["Location/ToForest"] = { en = "The Forest Gate", zh = "森林城門", zh_CN = "森林城门" },
  ["Location/ToForest3Interior1"] = { en = "The Red House, Left Half", zh = "紅屋的左半邊", zh_CN = "红房子的左半边" },
  ["Location/ToForest3Interior2"] = { en = "The Red House, Right Half", zh = "紅屋的右半邊", zh_CN = "红房子的右半边" },
  ["Location/ToMistForest4_1"] = { en = "The Closed Lake", zh = "封閉的湖", zh_CN = "不开放的湖" },
  TutorialLB = {
    en = "The stone hangs at your side now. Use it, then cut.",
    zh = "石頭現在掛在旁邊。先用它，再揮刀。",
    zh_CN = "石头挂在旁边了。先用它，再出刀。",
  },
  Journal4_Scientist = {
    en = "I'll ask you again yesterday.",
    zh = "我昨天再問你一次。",
    zh_CN = "我昨天再问您一次。",
  },
}
