-- One leaf that weighs something. After a while nobody looks for it any more.
return {
  name = "PaperLeaf", FallingLeave = {}, FadeAndDestroy = { m_FadeDelay = 7 },
  children = { { name = "Leaf", picture = "screen/motes#leaf1", position = { 0, 0, 0 }, rotation = { 90, 0, 0 } } },
}
