-- Before the gate, on a day of rain. A tap on the gate leads back into the town.
local sheet = include("screen/sheets.lua") "regions/road/ToWindMill"

local function flag(name, x)
  return { prefab = "screen/Flag", name = name, position = { x, 3.42, 6.9 }, scale = 0.85 }
end

return {
  picture = "regions/road/ToWindMill",
  objects = {
    { name = "Road", Visit = { left = "ToWindMill1_2", place = "Location/Towindmill", leaving = "stepGrass" } },
    sheet("sails", {
      Animator = {
        rig = {
          states = {
            Turn = {
              loop = true,
              clip = { length = 14, tracks = { ["."] = { rotation = { 0, 0, 14, -360, "Linear" } } } },
            },
          },
        },
      },
    }),
    sheet("gate", { Collider2D = { fit = "bounds", isTrigger = true }, ChangeSceneObject = { enterSoundType = "bigDoor", delayChangeScene = 1.2 },
      Animator = { rig = { parameters = { "Open" }, states = { Idle = { clip = { length = 1, tracks = {} } }, Opened = { clip = { length = 1.6, tracks = { ["."] = { y = { 0, 0, 1.2, 2.6 } } } } } },
        transitions = { { on = "Open", to = "Opened" } } } },
      Tap = { call("gate", "Animator.SetTrigger", "Open"), call("gate", "ChangeSceneObject.ChangeScene", "CityMorning") } }),
    flag("LeftFlag", 2.37), flag("RightFlag", 7.77),
    sheet "cart", sheet "guardLeft",
    -- Everything that goes when the rain ends.
    { name = "Weather", AtStart = { calls = { call("Effects", "Glowgrading.SetLutTexture", "raining"), call("Effects", "Glowgrading.SetLutOn", 0, 0.5, 0) } },
      children = { { prefab = "screen/Rain" }, sheet "rainClouds", sheet "puddles" } },
  },
}
