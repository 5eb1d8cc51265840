-- What lies about where lightning strikes is blown aside.
return {
  name = "WindBlast",
  Collider2D = { isTrigger = true, radius = 2 },
  AreaForce2D = { force = 0, outward = 3 },
}
