-- Hints and what else lies over the scenes.
return {
  TutorialSlice = {
    en = "Draw a line across the door. Everything here is paper.",
    zh = "在牢門上劃一刀。看著硬，其實是紙。",
    zh_CN = "对着牢门划一刀。样子挺硬，到底是纸。",
  },
  TutorialSliceMonster = {
    en = "It is paper too. Draw the line where it looks at you.",
    zh = "牠也是紙做的。牠從哪兒看你，你就從哪兒劃。",
    zh_CN = "它也是纸做的。哪儿瞪着你，就往哪儿划。",
  },
  TutorialChoice = {
    en = "Two ways. The other one will not wait for you.",
    zh = "兩條路，只能走一條。另一條不等人。",
    zh_CN = "两条道选一条。没选的那条可不等你。",
  },
  TutorialMenuButton = {
    en = "Your book. It remembers more than you do.",
    zh = "你的書。你忘了的，它都記著。",
    zh_CN = "这是你的书，记性比你好。",
  },
  TutorialControl = {
    en = "Arrows lead on. So do the ones on your keyboard.",
    zh = "跟著箭頭走，鍵盤上的也算。",
    zh_CN = "照着箭头走。键盘上那几个也一样。",
  },
  TutorialSideButton = {
    en = "What you learn hangs at the side. Tap it.",
    zh = "學會的本事掛在旁邊，點了就用得上。",
    zh_CN = "学来的本领挂在一边，点一下就能用。",
  },
  -- What hands can do in a fight, in the order in which it is told.
  TutorialBlockButton = {
    en = "Hold your hand up. It hurts less than your face.",
    zh = "牠一出手就按住別放。手疼總比臉疼好。",
    zh_CN = "它一出手你就按住。手挨着，总比脸挨着强。",
  },
  TutorialLS = {
    en = "Call lightning. Then touch whoever deserves it.",
    zh = "先把閃電叫來，再點一下該挨劈的。",
    zh_CN = "先叫闪电，看谁欠劈就点谁。",
  },
  TutorialKillerVision = {
    en = "Look harder. For a while you see where they tear.",
    zh = "睜大眼睛。哪兒一撕就破，暫時瞞不過你。",
    zh_CN = "瞪大眼。它哪儿不禁撕，这会儿全看得见。",
  },
  TutorialParry = {
    en = "Now raise your hand late, just before it lands.",
    zh = "這回別急著擋，快打到了再抬手。",
    zh_CN = "这回先别挡，眼看要打着了再抬手。",
  },
  -- Captions on the black between two scenes.
  AFewMomentsLater = { en = "A few moments later", zh = "過了一會兒", zh_CN = "过了一小会儿" },
  MoreMomentsLater = { en = "A few more moments later", zh = "又過了一會兒", zh_CN = "又过了好一会儿" },
  ["15YearsLater"] = { en = "Fifteen years later", zh = "十五年後", zh_CN = "十五年以后" },
  Gallery = { en = "Gallery", zh = "陳列館", zh_CN = "陈列馆" },
  GalleryShout = { en = "Don't touch the exhibits!", zh = "展品請勿觸摸！", zh_CN = "别碰展品！" },
}
