-- The breath of the blade: it pushes falling pieces apart.
return {
  name = "WindBlastSmall",
  Collider2D = { isTrigger = true, radius = 1.4 },
  AreaForce2D = { force = 0, outward = 1.6 },
}
