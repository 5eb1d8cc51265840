-- Hints and what else lies over the scenes.
return {
  TutorialSlice = {
    en = "Draw a line across the door. Everything here is paper.",
    zh = "對著牢門劃一刀。這裡什麼都是紙做的。",
    zh_CN = "对着牢门划一刀。这里什么都是纸做的。",
  },
  TutorialChoice = {
    en = "Two ways. The other one will not wait for you.",
    zh = "兩條路，只能走一條。另一條不等人。",
    zh_CN = "两条路，只能走一条。另一条不等人。",
  },
  TutorialSheathed = {
    en = "A sheathed blade only cuts a fine figure.",
    zh = "刀還在鞘裡，只能擺擺樣子。",
    zh_CN = "刀没出鞘，也就摆个架势。",
  },
  TutorialMenuButton = {
    en = "Your book. It remembers more than you do.",
    zh = "你的書。你忘了的，它都記著。",
    zh_CN = "这是你的书。你忘了的，它都记着。",
  },
  TutorialControl = {
    en = "Arrows lead on. Keyboards and pads have some, too.",
    zh = "跟著箭頭走。鍵盤和手把上也有箭頭。",
    zh_CN = "跟着箭头走。键盘和手柄上也有箭头。",
  },
  TutorialSideButton = {
    en = "What you learn hangs at the side. Try it.",
    zh = "學會的本事掛在旁邊。試試看。",
    zh_CN = "学会的本领挂在旁边。试试看。",
  },
  -- As short as the name of a key: it stands in one's place.
  RightClick = { en = "Right click", zh = "右鍵", zh_CN = "右键" },
  -- Captions on the black between two scenes.
  AFewMomentsLater = { en = "A few moments later", zh = "過了一會兒", zh_CN = "过了一会儿" },
  MoreMomentsLater = { en = "A few more moments later", zh = "又過了一會兒", zh_CN = "又过了一会儿" },
  ["15YearsLater"] = { en = "Fifteen years later", zh = "十五年後", zh_CN = "十五年以后" },
  Gallery = { en = "Gallery", zh = "陳列館", zh_CN = "陈列馆" },
  GalleryShout = { en = "Don't touch the exhibits!", zh = "展品請勿觸摸！", zh_CN = "展品请勿触摸！" },
}
