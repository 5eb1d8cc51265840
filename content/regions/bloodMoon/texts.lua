-- Places of the last age. Its town and its roads have no names any more.
return {
  ["Location/BloodMoonDungeon1_1_10000Ago"] = { en = "A Cell, Still Wet", zh = "還沒乾的牢房", zh_CN = "还没干的牢房" },
  ["Location/BloodMoonDungeon1_2_10000Ago"] = { en = "The Guardroom, before the Guards", zh = "守衛還沒來的守衛房",
    zh_CN = "看守还没来的看守室" },
  ["Location/BloodMoonDungeon1_3_10000Ago"] = { en = "The First Prisoner", zh = "第一個囚犯", zh_CN = "第一个囚犯" },
  ["Location/BloodMoonDungeon1_1"] = { en = "A Cell, Full Up", zh = "寫滿了的牢房", zh_CN = "写满了的牢房" },
  ["Location/BloodMoonDungeon1_2"] = { en = "The Guardroom, after the Guards", zh = "守衛都走了的守衛房", zh_CN = "看守都走了的看守室" },
  ["Location/BloodMoonDungeon1_3"] = { en = "The Other Prisoner, Out", zh = "另一個囚犯，外出中", zh_CN = "另一个囚犯，外出中" },
  ["Location/BloodMoonDungeon1_4"] = { en = "The Way Out", zh = "出口", zh_CN = "出口" },
  ["Location/BloodMoonVolcano"] = { en = "Lunch at the Volcano", zh = "火山邊的午餐", zh_CN = "火山边的午餐" },
  ["BloodMoon/FlowerPot"] = { en = "PATIENCE", zh = "耐心", zh_CN = "耐心" },
  ["BloodMoon/Doormat"] = { en = "Later", zh = "改天", zh_CN = "改天" },
  ["BloodMoonVolcano2/Bill"] = {
    en = "One time machine.\nUsed.\n\nTo be delivered: on time.\n\nPaid: V. O. Irezav",
    zh = "時光機一台。\n二手。\n\n交貨日期：準時。\n\n已付款：V. O. Irezav",
    zh_CN = "时光机一台。\n二手。\n\n交货日期：准时。\n\n已付款：V. O. Irezav",
  },
}
