-- What drops leave where they land. The scene takes them along when it goes.
return {
  name = "Stains", active = false,
  ParticleSystem = {
    playOnShow = false,
    pictures = { "screen/props#stain1", "screen/props#stain2", "screen/props#stain3" },
    life = 20,
    speed = 0,
    size = { 0.1, 0.2 },
    turn = { 0, 360 },
    most = 60,
    colorOverLife = { "#ffffff", "#ffffff", "#ffffff00" },
  },
}
