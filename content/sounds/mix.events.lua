-- What changes everything that is heard, for as long as it "plays".
return {
  ["snapShot:/SlowTimeScript"] = {
    loop = true,
    parameters = { SlowTimeIntensity = { changes = "PitchOfAll", from = { -24, 24 }, to = { -24, 24 } } },
  },
}
