-- A lantern on its nail that sways a little and trembles when it is touched.
return {
  name = "Lantern", Swaying = { degrees = 3, period = 3.4 },
  children = {
    {
      name = "Lamp",
      picture = "screen/props#lantern",
      position = { 0, 0, 0 },
      Collider2D = { fit = "bounds", isTrigger = true },
      ShakingObjOnClick = { shakingStrength = 0.06 },
      Tap = call("ShakingObjOnClick.ShakingObj"),
    },
    { name = "Light", picture = "screen/props#lanternLight", position = { 0, -0.41, -0.01 } },
  },
}
