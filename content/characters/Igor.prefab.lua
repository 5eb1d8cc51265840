-- Igor at thirty, fifty and seventy; once only a part of him arrives.
local function age(years)
  return { call("Hide", "cutHandBlood"), call("Show", "ring"), call("Only", "body"), call("Only", "age" .. years) }
end

return include "characters/person.lua" ("Igor", {
  always = "ring",
  { "body cutHand" },
  { "age30 age50 age70" },
  hidden = "cutHandBlood",
  appears = {
    call("Hide", "cutHandBlood"),
    call("Show", "ring"),
    call("Only", "body"),
    call("OnlyAt", "age30 200 age50 3400 age70", "TheMainStory.TheTimeTraveler"),
  },
  commands = {
    Igor_Show30 = age(30), Igor_Show50 = age(50), Igor_Show70 = age(70),
    Igor_ShowCutHand = { call("Hide", "cutHandBlood ring age30 age50 age70"), call("Only", "cutHand") },
    Igor_ShowCutHandBlood = { call("Show", "cutHandBlood") },
  },
})
