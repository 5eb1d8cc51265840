-- An arrow of the trap; it stays in the floor for a while.
return {
  name = "Arrow",
  active = false,
  picture = "screen/props#arrow",
  FadeAndDestroy = { m_FadeDelay = 3, m_FadeTime = 1 },
}
