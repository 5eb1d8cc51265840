-- The player as a fight meets him: his body, which things fly at, and the place where he catches blows.
return {
  name = "Hands",
  children = {
    { name = "Body", position = { 0, 0, -3 }, Collider3D = { radius = 0.5 }, PlayerCollider3D = {} },
    { name = "BlockPoint", position = { 0.25, -0.3, -1 } },
  },
}
