-- Joe. His nose runs as long as he has business to do.
return include "characters/person.lua" ("Joe", {
  always = "shop",
  { "body armed" },
  { "normal smile laugh cry quiet" },
  hidden = "Snot",
  appears = { call("Only", "normal"), call("Show", "Snot") },
  commands = {
    Joe_Normal = { call("Only", "normal"), call("Show", "Snot") },
    Joe_Smile = { call("Only", "smile"), call("Show", "Snot") },
    Joe_Laugh = { call("Only", "laugh"), call("Hide", "Snot") },
    Joe_Cry = { call("Only", "cry"), call("Hide", "Snot") },
    Joe_Quiet = { call("Only", "quiet"), call("Show", "Snot") },
    Joe_SetArmed = { on = { call("Only", "armed") }, off = { call("Only", "body") } },
  },
})
