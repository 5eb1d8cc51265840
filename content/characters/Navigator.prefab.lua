-- The guide of the mist forest, for its scenes.
local drawing = "characters/navigator#"
local chalk, pixel = include "places/chalk.lua", include "places/pixel.lua"
local parts = { chalk.circle({ 0, 0, 0.02 }, 260, nil, pixel.size(0), "circle") }
for _, name in ipairs { "smoke", "wingLeft", "wingRight", "body", "eyeWhite", "eyeBlack", "lid", "beak", "lights" } do
  parts[#parts + 1] = { name = name, picture = drawing .. name, active = name ~= "smoke" }
end

return {
  name = "Navigator",
  CharacterRig = { alwaysObeys = true, commands = {
    MoveNavigator = { call("NavigatorNPC.ShowTheWay") },
    NavigatorAngry = { call("NavigatorNPC.SetAngryIdle") },
    NavigatorIdle = { call("NavigatorNPC.SetMoveEyeIdle") },
    NavigatorSetSmoke = { call("NavigatorNPC.SetSmoke", "<given>") },
    NavigatorBroken = { call("NavigatorNPC.Broken", 1.5) },
  } },
  Animator = { rig = "characters/navigator" }, Collider2D = { radius = 0.4, isTrigger = true },
  CursorEnter = { cursorType = "ConversationCursor" },
  NavigatorNPC = { rootAnimator = "Navigator", eyeWhite = "eyeWhite", eyeBlack = "eyeBlack", eyeMask = "lid",
    lightArray = { "lights" }, smokeAndLight = { "smoke" },
    whiteEyeMin = { -0.02, -0.03 }, whiteEyeMax = { 0.02, 0.03 }, blackEyeMin = { -0.08, -0.07 },
    blackEyeMax = { 0.08, 0.07 } },
  children = parts,
}
