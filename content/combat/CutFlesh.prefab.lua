-- Flesh: drops of red paper, and white scraps between them. Its size follows the length of the slash.
return {
  name = "CutFlesh",
  ParticleSystem = {
    sortingLayer = "MonsterSkill", order = 70,
    pictures = { "combat/slash#drop", "combat/slash#drop2", "combat/slash#drop", "combat/slash#chip" }, burst = 26,
    duration = 0.1, life = { 0.4, 0.9 }, speed = { 0.8, 3.2 }, angle = 80, spread = 220, size = { 0.08, 0.24 },
    turn = { 0, 360 }, spin = { -400, 400 }, tumble = { 100, 500 }, gravity = 0.75, drag = 0.5,
    sizeOverLife = { 0.7, 1, 1, 0.6 }, colorOverLife = { "#ffffff", "#ffffff", "#ffffff", "#ffffff00" },
  },
}
