-- A piece of a prop that fell apart.
return {
  name = "SplitPiece", active = false, SpriteRenderer = {}, Collider2D = {}, Body2D = { type = "dynamic" },
  DestructibleSprite = {}, Landing = {},
}
