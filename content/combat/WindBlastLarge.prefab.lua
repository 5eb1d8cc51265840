-- A boss bursts: everything flies.
return {
  name = "WindBlastLarge",
  Collider2D = { isTrigger = true, radius = 3.5 },
  AreaForce2D = { force = 0, outward = 5 },
}
