-- The thread of light that follows the finger; the blade sets its place and length.
return {
  name = "SlashAim", scale = 0,
  children = {
    { name = "Thread", SpriteRenderer = { picture = "combat/slash#aim", sortingLayer = "MonsterSkill", order = 90 } },
  },
}
