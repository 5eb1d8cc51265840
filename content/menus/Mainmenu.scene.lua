-- The title. The picture is the drawing's; what can be chosen hangs on a canvas, so that it keeps its size.
local function entry(name, y, what, hover)
  return { name = name, rect = { position = { -230, y }, size = { 420, 72 } },
    Button = {
      onEnter = call("MainMenu", "UILogicMainMenu." .. hover),
      onClick = call("MainMenu", "UILogicMainMenu." .. what),
    },
    children = { { name = "Caption", rect = "fill",
      Label = { align = "centre", vertical = "middle", wraps = false, color = "#fff4dc", shadow = "#12041cc0" } } } }
end

return {
  picture = "menus/title",
  objects = {
    { name = "FogLeft", picture = "menus/titleFog#left" }, { name = "FogRight", picture = "menus/titleFog#right" },
    { name = "Blade", picture = "menus/title#cut" },
    -- A new game: scraps of the moon fly out of the cut.
    { name = "Scraps", position = { 2.6, 1.4, 6 }, rotation = { 0, 0, 31 },
      ParticleSystem = { playOnShow = false, pictures = { "combat/slash#drop", "combat/slash#drop2",
        "combat/slash#chip", "combat/slash#chip2" }, order = 50, burst = 90, duration = 0.2,
        shape = "line", extent = { 5.4, 0 }, life = { 0.8, 1.9 }, speed = { 0.6, 5 }, angle = 90, spread = 300, size = {
          0.08, 0.34,
        }, turn = { 0, 360 }, spin = { -300, 300 },
        tumble = { 100, 500 }, gravity = 0.35, drag = 0.8, colorOverLife = { "#ffffff", "#ffffff", "#ffffff",
          "#ffffff00" } } },
    { name = "MainMenu", Canvas = { order = 5 },
      UILogicMainMenu = { appearing = "Appearing", skipButton = "Skip", fogLeft = "FogLeft", fogRight = "FogRight",
        cut = "Blade", newGameParticle = "Scraps",
        feather = "Chosen", bottomText = "Bottom", entries = { "Continue", "NewGame", "Settings", "Quit" } },
      children = {
        { name = "Skip", rect = "fill", Button = { onClick = call("MainMenu", "UILogicMainMenu.ButtonPress") } },
        { name = "Appearing", CanvasGroup = { alpha = 0 },
          children = {
            { name = "Title", drawn = "menus/title#name" },
            { name = "Chosen", rect = { position = { -230, -290 }, size = { 330, 72 } },
              children = {
                { name = "Ribbon", image = "menus/title#chosen", rect = { position = { 0, -8 } } },
                {
                  name = "Feather",
                  image = "menus/title#feather",
                  rect = { anchor = { 0, 0.5 }, position = { -30, 4 } },
                  Swaying = { degrees = 4, period = 2.2 },
                },
              } },
            entry("Continue", -200, "ContinueButton", "MoveToContinue"),
            entry("NewGame", -290, "NewGameButton", "MoveToNew"),
            entry("Settings", -380, "SettingsButton", "MoveToSettings"),
            entry("Quit", -470, "QuitGame", "MoveToQuit"),
            {
              name = "Bottom",
              rect = { pivot = { 0, 0 }, position = { -924, -518 }, size = { 700, 40 } },
              Label = { color = "#e8c8bc", vertical = "middle", wraps = false },
            },
            { name = "Version", UILogicVersion = { versionText = "Version" },
              rect = { pivot = { 1, 0 }, position = { 924, -518 }, size = { 400, 40 } },
              Label = { size = 26, color = "#e8c8bc", align = "right", vertical = "middle" } },
          } },
      } },
  },
}
