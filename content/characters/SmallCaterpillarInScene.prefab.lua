-- The small caterpillar where it can be met. Scenes say what happens when somebody taps "Walker".
local chalk = include "places/chalk.lua"
local pixel = include "places/pixel.lua"
local drawing = "characters/smallCaterpillarWalk#"
local walker = {
  name = "Walker", Animator = { rig = "characters/smallCaterpillar" }, SmallCaterpillarAnimationFun = {}, Collider2D = {
    box = { 0.36, 0.66 }, offset = { 0, 0.1 }, isTrigger = true,
  },
  CursorEnter = { cursorType = "ConversationCursor" },
  children = { chalk.circle({ 0, -0.16, 0.02 }, 170, nil, pixel.size(0), "ground") },
}
for _, part in ipairs { "ring5", "ring4", "ring3", "ring2", "ring1", "head" } do
  walker.children[#walker.children + 1] = { name = part, picture = drawing .. part }
end

return {
  name = "SmallCaterpillarInScene",
  SmallCaterpillar = { rootAnimator = "Walker", dialougeCollider = "Walker", chalkCircle = "Walker/Chalk" },
  CharacterRig = { alwaysObeys = true, commands = { Caterpillar_Leave = { call("SmallCaterpillar.Leave") } } },
  children = { walker },
}
