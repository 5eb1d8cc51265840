-- What the guardroom teaches, in the order in which it does.
return {
  TutorialLS = {
    en = "Call lightning. Then touch whoever deserves it.",
    zh = "先叫閃電來，再點一下該挨劈的。",
    zh_CN = "先叫闪电来，再点一下欠劈的。",
  },
  TutorialCarcass = {
    en = "The other half has noticed. Cut it until it hasn't.",
    zh = "另一半發現了。砍到牠當作沒看見。",
    zh_CN = "另一半发现了。多砍几刀，它就当没看见。",
  },
  TutorialBlockButton = {
    en = "Hold your hand up. It hurts less than your face.",
    zh = "把手舉好。手痛，總比臉痛好。",
    zh_CN = "把手举好。手疼，总比脸疼强。",
  },
  TutorialSliceMonster = {
    en = "One is coming. It is paper too: draw the line where it looks at you.",
    zh = "來了一隻，也是紙做的。牠從哪裡看你，你就往哪裡劃。",
    zh_CN = "来了一只，也是纸做的。它从哪里看你，你就往哪里划。",
  },
  TutorialStreak = {
    en = "Don't stop. Each cut in a row is worth more.",
    zh = "別停手。連著砍，一刀比一刀重。",
    zh_CN = "别停手。接着砍，一刀比一刀狠。",
  },
  TutorialAttackingMode = {
    en = "Slide this, and a touch is a cut. Miss the work? Slide it back.",
    zh = "撥過去，點一下就是一刀。手癢了，再撥回來。",
    zh_CN = "拨过去，点哪儿砍哪儿。手痒了，再拨回来。",
  },
  TutorialLSDamage = {
    en = "Lightning hits harder when you're rested. Ask the washing.",
    zh = "力氣越足，雷劈得越重。不信就問晾著的襪子。",
    zh_CN = "力气越足，雷劈得越狠。不信拿晾着的袜子试试。",
  },
  TutorialKillerVision = {
    en = "Look harder. Seams show, and every cut costs half.",
    zh = "看仔細。破綻都看得見，每一刀省一半力氣。",
    zh_CN = "看仔细。破绽都看得见，每一刀省一半力气。",
  },
  TutorialKillerVisionDesc = {
    en = "That eye fills up again by itself. Sooner, if it hurts.",
    zh = "這隻眼睛會自己再滿。挨了打，滿得更快。",
    zh_CN = "这只眼会自己再攒满。挨揍的时候攒得快。",
  },
  TutorialParry = {
    en = "Next time, block at the very last moment. They take it badly.",
    zh = "下次等快打到了再擋。牠們會很受傷。",
    zh_CN = "下回快打着了再挡。它们脸上挂不住。",
  },
  TutorialSliceWarning = {
    en = "One thing at a time. Lightning can wait.",
    zh = "一樣一樣來。雷等得起。",
    zh_CN = "一样一样来。雷不着急。",
  },
  -- How one does it: with a finger, with the mouse, and before the name of a key.
  TapByFinger = { en = "Tap it.", zh = "點一下。", zh_CN = "点一下。" },
  TapByMouse = { en = "Click it.", zh = "按一下滑鼠。", zh_CN = "点一下鼠标。" },
  TapByKey = { en = "Press", zh = "按", zh_CN = "按" },
  HoldByFinger = { en = "It stays up while you hold.", zh = "按著，手就舉著。", zh_CN = "按着，手就一直举着。" },
  HoldByMouse = {
    en = "It stays up while you hold. The right button will do, too.",
    zh = "按著，手就舉著。滑鼠右鍵也行。",
    zh_CN = "按着，手就一直举着。鼠标右键也行。",
  },
  HoldByKey = { en = "Hold", zh = "按住", zh_CN = "按住" },
  DrawByFinger = { en = "Draw a finger across it.", zh = "用手指劃過去。", zh_CN = "用手指划过去。" },
  DrawByMouse = {
    en = "Press, draw across it, let go.",
    zh = "按住，劃過去，放開。",
    zh_CN = "按住，划过去，松开。",
  },
  DrawByKey = { en = "Press", zh = "按", zh_CN = "按" },
}
