-- Lies along a released slash for a moment and makes what it covers answer. Its first corner is the tip.
return {
  name = "SlashTouch", tag = "PlayerWeapon", layer = "PlayerWeapon", scale = 0,
  Body2D = {}, InstantiateOnSlice = {},
  Collider2D = { isTrigger = true, deep = true, paths = { { { 0, 1 }, { -0.03, 0 }, { 0.03, 0 } } } },
}
