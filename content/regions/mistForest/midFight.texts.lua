-- What friends say in the middle of the fights between the mist and the queen: short enough to read while dodging. Who
-- speaks stands in the places (`says`, or Shout).
return {
  ["MidFight/MistForestBattleScene1"] = {
    en = "Gale: Mind the cake.", zh = "蓋兒：別踩到蛋糕。", zh_CN = "盖儿：当心蛋糕。",
  },
  ["MidFight/MistForestBattleScene1_2"] = {
    en = "Gale: Above you. No, above that.", zh = "蓋兒：在你上面。不是，再上面。", zh_CN = "盖儿：在你头上。再往上。",
  },
  -- She is behind the clock, as she'll say herself.
  ["MidFight/MistForestBattleScene2"] = {
    en = "Gale: One step to the left, please.", zh = "蓋兒：麻煩你往左一步。", zh_CN = "盖儿：麻烦往左一步。",
  },
  ["MidFight/MistForestBattleScene3"] = {
    en = "Gale: He's apologising to them.",
    zh = "蓋兒：它在跟蜘蛛道歉。", zh_CN = "盖儿：它在给蜘蛛道歉。",
  },
  ["MidFight/MistForestTownEntry"] = {
    en = "Gale: Shh. They're pretending to sleep.",
    zh = "蓋兒：小聲點。人家在裝睡。", zh_CN = "盖儿：小声点。人家在装睡。",
  },
  ["MidFight/MistForestMiddleBattle1"] = {
    en = "Guganza: They're KNITTING! In a FIGHT!",
    zh = "古甘薩：牠們在打毛線！打架打到一半！", zh_CN = "古甘萨：它们在织毛线！一边打一边织！",
  },
  ["MidFight/MistForestMiddleBattle1_3"] = {
    en = "Gale: I preferred them unfurnished.",
    zh = "蓋兒：牠們沒家具的時候好打多了。", zh_CN = "盖儿：还是没家具的时候好打。",
  },
  ["MidFight/MistForestMiddleBattle2"] = {
    en = "Guganza: That string was in TUNE!",
    zh = "古甘薩：我踩到一根弦！音是準的！", zh_CN = "古甘萨：我踩着一根弦！音还挺准！",
  },
  ["MidFight/MistForestMiddleBattle2_3"] = {
    en = "Gale: If it's a bath, I'm first.",
    zh = "蓋兒：那個要是浴缸，我先洗。", zh_CN = "盖儿：那要是浴缸，我先洗。",
  },
  ["MidFight/MistForestMiddleBattle3"] = {
    en = "Gale: Don't lean on anything yet.",
    zh = "蓋兒：先別靠上去。還沒織好。", zh_CN = "盖儿：先别靠，还没完工。",
  },
  ["MidFight/MistForestMiddleBattle4"] = {
    en = "Guganza: I went up! There's no UP!",
    zh = "古甘薩：我上去過了！上面沒有上面！", zh_CN = "古甘萨：我上去过了！上面没有上面！",
  },
  -- A cradle. Nobody jokes here.
  ["MidFight/MistForestMiddleBattle4_2"] = {
    en = "Gale: Leave that one whole.",
    zh = "蓋兒：那個，別砍壞了。", zh_CN = "盖儿：那个别碰坏了。",
  },
  ["MidFight/MistForestMiddleBattle5"] = {
    en = "Gale: She leaves him the warm side.",
    zh = "蓋兒：暖的那一邊，她還留給他。", zh_CN = "盖儿：暖和的那半边，她还给他空着。",
  },
  ["MidFight/MistForestMiddleBattle6"] = {
    en = "Gale: They're admiring it. Now.",
    zh = "蓋兒：牠們停下來欣賞了。趁現在。", zh_CN = "盖儿：它们停手欣赏呢。就现在。",
  },
}
