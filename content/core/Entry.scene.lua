-- The first scene. What stands here lives for the whole run.
local screens = include "core/screens.lua"
return {
  isDark = true,
  objects = {
    -- What one sees meanwhile. It goes with this scene, behind the black screen.
    { name = "Mark", Canvas = { order = screens.version }, children = {
      { name = "Moon", drawn = "core/mark#moon" }, { name = "Name", drawn = "core/mark#name" },
    } },
    { name = "Gamecore", DontDestroy = {}, Gamecore = {}, FSMCoroutine = {}, KeyboardGamepadController = {} },
    { name = "Characters", DontDestroy = {}, CachedNPC = {} },
    {
      name = "Player",
      DontDestroy = {},
      PlayerController = {},
      BattleManager = { executionAnimator = "Hands" },
      UILogicPlayer = {
        MainCharacter = "Vazev", levelUpPS = "LevelUp/Light", hands = "Hands", leftHandAnimator = "Hands/LeftHand",
        blockHandAnimator = "Hands/Guard",
        Defense = "ownDefense", lowered = { x = 0.3, y = -0.7, turn = -16 }, block = "ownBlock",
        blockExplosionPoint = "ownBlockExplosionPoint", lightningShieldSpark = "ownLightningShieldSpark",
        lightningBladeEffect = { "ownLightningBladeEffect", "ownLightningBladeEffectBlock" },
      },
      children = { { prefab = "characters/Vazev", active = false }, { prefab = "combat/PlayerBody" },
        { prefab = "combat/LevelUp" } },
    },
    { prefab = "combat/Blade" }, { prefab = "combat/Hands" }, { prefab = "combat/Souls" },
    { name = "Rewards", DontDestroy = {}, RewardController = { coinPrefab = "combat/Coin", coinLandYValue = -0.75 } },
    -- Cameras, black screen, arrows, book, settings and whatever else is there in every scene.
    { name = "MustHave", DontDestroy = {}, children = {
      { prefab = "screen/Screen" },
      { prefab = "combat/PlayerHud" },
      { prefab = "menus/book" },
      { prefab = "menus/saves" },
      { prefab = "menus/settings" },
      { prefab = "menus/keyboard" },
      { prefab = "online/Statistics" },
    } },
    {
      name = "Dialogue Manager",
      DontDestroy = {},
      ConversationManager = {},
      SelectorManager = {},
      children = { { prefab = "characters/Talk" } },
    },
  },
}
