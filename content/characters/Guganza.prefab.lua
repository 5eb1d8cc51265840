-- Guganza in three moments of the same jump, and what the lion thinks of it.
local clean = call("Hide", "bloodOnStand1 scratch attackByLion")
local function look(face) return { clean, call("Only", face) } end
local function stand(body) return { call("Only", body) } end
local usual = { clean, call("Only", "normal"), call("Only", "pos1") }

return include "characters/person.lua" ("Guganza", {
  { "pos1 pos2 pos3 sitting" },
  { "normal confused fear happy shocked quiet" },
  hidden = "mouseMask bloodOnStand1 scratch attackByLion",
  alwaysObeys = true,  -- places put his mask on before he comes
  appears = usual,
  leaves = usual,  -- also when somebody leaves while his head is off
  commands = {
    Guganza_ShowStand1 = stand "pos1", Guganza_ShowStand2 = stand "pos2", Guganza_ShowStand3 = stand "pos3",
    Guganza_Sits = stand "sitting",
    Guganza_Jump = { call("Only", "pos2"), call("Jump", 8, 0.95) },
    Guganza_Normal = look "normal", Guganza_Confused = look "confused", Guganza_Fear = look "fear",
    Guganza_Happy = look "happy", Guganza_Shock = look "shocked", Guganza_Quiet = look "quiet",
    SetMouseMask = { call("Switch", given, "mouseMask") },
    Guganza_ShowHeadChopOff = {
      call("Hide", "mouseMask pos1 pos2 pos3 sitting normal confused fear happy shocked quiet"),
      call("Show", "attackByLion"),
    },
    Guganza_BeAttacked = { call("Push", 0.1, 0.2), call("Sound", "hit"), call("Show", "bloodOnStand1 scratch") },
  },
})
