-- What the player always has at hand: the book at the right, the settings at the left. In fights more comes to it; each
-- of those pieces is a prefab of its own, with its place in it.
local screens = include "core/screens.lua"
local function button(name, picture, corner, x, click, action)
  return {
    name = name, image = picture, Button = { onClick = click },
    rect = { anchor = corner, position = { x, -24 }, size = { 132, 132 } },
    children = { { prefab = "menus/keyHint", BindingDisplay = { action = action } } },
  }
end

-- A mark on it says that there is something new to read.
local book = button("BookButton", "combat/hud#book", { 1, 1 }, -40, call("Book", "MenuManager.OpenMenu"), "OpenMenu")
book.children[2] = {
  name = "BookIsNew",
  active = false,
  image = "menus/fresh",
  rect = { anchor = { 1, 0 }, pivot = { 0.5, 0.5 }, position = { -12, 16 }, size = { 60, 60 } },
}

return {
  name = "PlayerHud",
  Canvas = { order = screens.hud },
  UILogicSkillUI = {
    rightUI = "Right", bookButton = "BookButton", katanaIconPanelCanvas = "Katana",
    ButtonPanelForNonBattle = "Peaceful",
    ButtonPanelForBattle = "FightButtons", ButtonPanelForBattleRotation = "Gear", attackingMode = "AttackMode",
    lsCDBarPC = "LightningLit", shinyParticle = "LightningShine", shinyParticleExplosion = "LightningBurst",
  },
  UILogicCompanion = {
    companionPanel = { "Companion1", "Companion2", "Companion3", "Companion4" },
    companionCanvas = "Companions", shout = "Shout",
  },
  UILogicCanvasController = {
    attackingModeCanvas = "FightButtons/AttackMode", lsButtonCanvas = "FightButtons/Lightning",
    killerVisionButtonCanvas = "KillerVisionHud", blockButtonCanvas = "FightButtons/Block",
    startingOriginalSortingOrder = screens.battleButtons, lifted = screens.liftedButton,
  },
  UILogicPlayerStatus = {
    coinCanvas = "Coins", digits = { "Digit1", "Digit2", "Digit3" }, katana = "Scabbard", sheathed = "Sheathed",
    pictures = { "combat/gauges#drawn", "combat/gauges#sheathed" },
  },
  UILogicExploreModButton = { menuPC = "BookButton" },
  UILogicAura = {
    leftUIobj = "Auras", leftUI = "LeftUI", settingsButtons = "Settings",
    auras = { "HealthReg", "AttackInc", "BloodVein" },
  },
  children = {
    -- The book and the blade leave as the buttons of a fight come.
    { name = "Right", rect = "fill", children = {
      { name = "Peaceful", rect = { anchorMin = { 0, 0 }, anchorMax = { 1, 1 } }, children = {
        book,
        {
          name = "Katana", rect = "fill", Canvas = {},
          children = { { prefab = "combat/hud/Scabbard" }, { prefab = "combat/hud/Sheathed" } },
        },
      } },
      { name = "FightButtons", rect = { anchorMin = { 0, 0 }, anchorMax = { 1, 1 } }, children = {
        { prefab = "combat/hud/AttackMode" },  -- it passes behind the others
        {
          name = "Gear", image = "screen/bars#largeGear",
          rect = { anchor = { 1, 1 }, pivot = { 0.5, 0.5 }, position = { -110, -256 } },
        },
        { prefab = "combat/hud/Lightning" },
        { prefab = "combat/hud/Block" },
      } },
      { prefab = "combat/hud/Companions" },
    } },
    { prefab = "combat/hud/Coins" },
    { prefab = "combat/hud/Conditions" },
    { prefab = "combat/hud/BossBar" },
    -- Hidden on the title, in talks and in death.
    { name = "Auras", rect = "fill", Canvas = {}, children = {
      -- It slides in with a fight.
      {
        name = "LeftUI", active = false, rect = { anchorMin = { 0, 0 }, anchorMax = { 1, 1 }, position = { -700, 0 } },
        children = {
          { prefab = "combat/hud/Gauges" },
          { prefab = "combat/hud/KillerVision" },
          { prefab = "combat/hud/Pressure" },
          { prefab = "combat/hud/Auras" },
        },
      },
      { prefab = "combat/hud/Streak" },
      { prefab = "combat/hud/Shout" },
    } },
    button(
      "Settings",
      "combat/hud#settings",
      { 0, 1 },
      40,
      call("SettingsScreen", "SettingsManager.ToggleSettings"),
      "OpenSetting"
    ),
  },
}
