-- Hints and what else lies over the scenes.
return {
  TutorialSlice = {
    en = "Draw a line across the door. Everything here is paper.",
    zh = "對著牢門劃一刀。這裡什麼都是紙做的。",
    zh_CN = "对着牢门划一刀。这里什么都是纸做的。",
  },
  TutorialSliceMonster = {
    en = "It is paper too. Draw the line where it looks at you.",
    zh = "牠也是紙做的。牠從哪裡看你，你就往哪裡劃。",
    zh_CN = "它也是纸做的。它从哪里看你，你就往哪里划。",
  },
  TutorialChoice = {
    en = "Two ways. The other one will not wait for you.",
    zh = "兩條路，只能走一條。另一條不等人。",
    zh_CN = "两条路，只能走一条。另一条不等人。",
  },
  TutorialMenuButton = {
    en = "Your book. It remembers more than you do.",
    zh = "你的書。你忘了的，它都記著。",
    zh_CN = "这是你的书。你忘了的，它都记着。",
  },
  TutorialControl = {
    en = "Arrows lead on. So do the ones on your keyboard.",
    zh = "跟著箭頭走，鍵盤上的也算。",
    zh_CN = "跟着箭头走。键盘上的也算。",
  },
  TutorialSideButton = {
    en = "What you learn hangs at the side. Tap it.",
    zh = "學會的本事掛在旁邊。點一下就能用。",
    zh_CN = "学会的本领挂在旁边。点一下就能用。",
  },
  -- As short as the name of a key: it stands in one's place.
  RightClick = { en = "Right click", zh = "右鍵", zh_CN = "右键" },
  -- What hands can do in a fight, in the order in which it is told.
  TutorialBlockButton = {
    en = "Hold your hand up. It hurts less than your face.",
    zh = "把手舉好。手痛，總比臉痛好。",
    zh_CN = "把手举好。手疼，总比脸疼强。",
  },
  TutorialLS = {
    en = "Call lightning. Then touch whoever deserves it.",
    zh = "先叫閃電來，再點一下該挨劈的。",
    zh_CN = "先叫闪电来，再点一下欠劈的。",
  },
  TutorialKillerVision = {
    en = "Look harder. Seams show, and every cut costs half.",
    zh = "看仔細。破綻都看得見，每一刀省一半力氣。",
    zh_CN = "看仔细。破绽都看得见，每一刀省一半力气。",
  },
  TutorialParry = {
    en = "Now raise your hand late, just before it lands.",
    zh = "這次晚點再舉手，等快打到的那一刻。",
    zh_CN = "这回晚点再抬手，等快打着的那一刻。",
  },
  TutorialAttackMode = {
    en = "Tap the small sword up there. Now every tap cuts.",
    zh = "點一下右上的小刀。之後點哪裡，就砍哪裡。",
    zh_CN = "点一下右上角的小刀。之后点哪里，就砍哪里。",
  },
  -- Captions on the black between two scenes.
  AFewMomentsLater = { en = "A few moments later", zh = "過了一會兒", zh_CN = "过了一会儿" },
  MoreMomentsLater = { en = "A few more moments later", zh = "又過了一會兒", zh_CN = "又过了一会儿" },
  ["15YearsLater"] = { en = "Fifteen years later", zh = "十五年後", zh_CN = "十五年以后" },
  Gallery = { en = "Gallery", zh = "陳列館", zh_CN = "陈列馆" },
  GalleryShout = { en = "Don't touch the exhibits!", zh = "展品請勿觸摸！", zh_CN = "展品请勿触摸！" },
}
