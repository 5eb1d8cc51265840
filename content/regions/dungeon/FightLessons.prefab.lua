-- Over the first fights: what hands can do besides cutting, one strip for each, in the order in which they are told.
local strip = include "screen/strip.lua"

local function lesson(text, action)
  local key = { prefab = "menus/keyHint", BindingDisplay = { action = action, teaches = true } }
  local hint = strip({ 0.5, 0 }, { 0, 90 }, 1180, key)
  hint.name, hint.active = action .. text, false
  local words = hint.children[1]
  words.Label.key, words.Lettering = text, { size = "TutorialTextSize" }
  return hint
end

return {
  name = "FightLessons",
  Canvas = { order = 150 },
  CanvasGroup = { alpha = 0, touchable = false },
  FightLessons = { buttons = {
    "FightButtons/Block", "FightButtons/Lightning", "KillerVisionHud", "FightButtons/Block", "FightButtons/AttackMode",
  } },
  children = {
    lesson("TutorialBlockButton", "Block"),
    lesson("TutorialLS", "LightningStrike"),
    lesson("TutorialKillerVision", "KillerVision"),
    lesson("TutorialParry", "Block"),
    lesson("TutorialAttackMode", "AttackingMode"),
  },
}
