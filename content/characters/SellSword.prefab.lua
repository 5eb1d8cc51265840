-- The sellsword, and what shows through him when he forgets himself.
return include "characters/person.lua" ("SellSword", {
  always = "hair body mane",
  { "normalFace madFace" },
  hidden = "lizardSkin lizardEyes",
  commands = {
    SellSword_NormalFace = { call("Hide", "lizardSkin lizardEyes"), call("Only", "normalFace") },
    SellSword_MadFace = { call("Hide", "lizardSkin lizardEyes"), call("Only", "madFace") },
    SellSword_ShowSkin = { call("Fade", "lizardSkin", 1, 1), 7, call("Fade", "lizardSkin", 0, 1) },
    SellSword_ShowLizardEye = { call("Fade", "lizardEyes", 1, 3), 3, call("Fade", "lizardEyes", 0, 3) },
  },
})
