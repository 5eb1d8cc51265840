-- Somebody who tries every way, answer and thing of the desert, and comes out of it again. For a long walk by hand:
--   WANDER=2000 SEED=5 build/vazev --scene MistForestDesert --drive tests/play/wanderDesert.MistForestDesert.lua
local steps, seed = tonumber(os.getenv "WANDER" or 60), tonumber(os.getenv "SEED" or 2)
local stage, desert = "SideQuests.Cycle", {}
local places = [[_ 2 2Phase1 2FaceDemon1 2FaceDemon2 2RunAway1 2RunAway2 Long1 Long2 Chase Chase2 BattleField1
  BattleField2 SandWormArea 3 3Sunset 3Night 3Cycle]]
for name in places:gmatch "%S+" do desert["MistForestDesert" .. name:gsub("_", "")] = true end
math.randomseed(seed)

local function home()
  order(('Set("%s", 60)'):format(stage))
  enter "MistForestDesert"
end

arrive "MistForestDesert"
local short = { { 100, "Long1" }, { 125, "SandWormArea" }, { 170, "3Night" } }
for _, begin in ipairs(os.getenv "WANDER" and { { 60, "" } } or short) do
  order(('Set("%s", %d)'):format(stage, begin[1]))
  enter("MistForestDesert" .. begin[2]) wait(0.5)
  waitFor(function() return state() ~= "" end, 30)
  stroll(desert, steps, home)
end
