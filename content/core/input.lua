-- What the player can ask for, and the keys and buttons that ask for it at first. Keys go by their place on the
-- keyboard, so that they lie well under the fingers in every layout. What cuts and what leads back `stays`: the player
-- lays nothing else on its keys, but for Space, which blocks as well.
return {
  -- In menus, on maps and in talks.
  GamePlay = {
    SettingManagerNavigation = {
      up = { "Up", "pad:dpup", "pad:lefty-" }, down = { "Down", "pad:dpdown", "pad:lefty+" },
      left = { "Left", "pad:dpleft", "pad:leftx-" }, right = { "Right", "pad:dpright", "pad:leftx+" },
    },
    MenuTabLeft = { "Left", "pad:leftshoulder" },
    MenuTabRight = { "Right", "pad:rightshoulder", "Tab" },
    TapUp = { "Up", "pad:dpup", "pad:lefty-" },
    TapDown = { "Down", "pad:dpdown", "pad:lefty+" },
    MenuIndexUp = { "pad:righttrigger" },
    MenuIndexDown = { "pad:lefttrigger" },
    Click = { "Return", "Space", "pad:a", stays = true },
    Exit = { "Escape", "AC Back", "pad:b", stays = true },
    Delete = { "Delete", "pad:x" },
  },
  -- While exploring and fighting.
  InGame = {
    WeaponToggle = { "O", "pad:leftstick" },
    OpenMenu = { "I", "pad:y" },
    OpenSetting = { "Escape", "AC Back", "pad:start", stays = true },
    Skill1 = { "1", "pad:dpleft" },
    Skill2 = { "2", "pad:dpup" },
    Skill3 = { "3", "pad:dpright" },
    Block = { "Space", "pad:leftshoulder", "mouse:right" },
    LightningStrike = { "Q", "pad:rightshoulder" },
    KillerVision = { "W", "pad:righttrigger" },
    AttackingMode = { "E", "pad:back" },
  },
  -- In scenes that only developers open.
  Developer = { BeginTimelines = { "L" }, KillTimelines = { "K" } },
}
