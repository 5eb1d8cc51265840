-- A clod that hangs in the air for a moment and then comes at the player.
return {
  name = "DirtSpell", DirtSpell = { timeToWait = 0.6 }, Collider3D = { radius = 0.2 },
  children = { { name = "Clod", scale = 0.4, picture = "screen/props#ball", position = { 0, 0, 0 } } },
}
