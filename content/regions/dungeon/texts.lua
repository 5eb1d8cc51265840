return {
  ["Jail/Mat"] = { en = "WELCOME", zh = "歡迎光臨", zh_CN = "欢迎光临" },
  ["Location/Dungeon1_1"] = { en = "A Cell", zh = "牢房", zh_CN = "牢房" },
  ["Location/Dungeon1_2"] = { en = "The Guardroom", zh = "守衛房", zh_CN = "看守室" },
  ["Location/DungeonExplore"] = { en = "The Tunnels", zh = "坑道", zh_CN = "地道" },
  ["Location/Dungeon1_3"] = { en = "The Other Prisoner", zh = "另一個囚犯", zh_CN = "另一个囚犯" },
}
