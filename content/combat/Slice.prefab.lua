-- A piece of something that was cut; it takes everything else from the whole.
return {
  name = "Slice", active = false, SpriteRenderer = {}, Collider2D = {}, Body2D = {}, SlicedObjectSettings = {},
  SlicedSprite = {}, Landing = {},
}
