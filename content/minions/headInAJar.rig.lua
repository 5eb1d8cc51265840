-- How the head floats, looks about and tries to say it.
return {
  states = { Idle = { tag = "Idle", loop = true, clip = {
    length = 6,
    tracks = {
      head = { y = { 0, 0, 1.5, 0.04, 3, 0, 4.5, 0.04, 6, 0 }, rotation = { 0, -3, 3, 3, 6, -3 } },
      hair = { rotation = { 0, -3, 1.5, 4, 3, -3, 4.5, 4, 6, -3 }, lag = 0.4 },
      pupils = { x = { 0, 0, 0.8, 0.05, 1.8, 0.05, 2, -0.05, 3, -0.05, 3.3, 0, 6, 0 } },
      mouthSkin = { active = { 0, true, 3.6, false, 5, true } },
      mouthOpenSkin = { active = { 0, false, 3.6, true, 5, false } },
      bubblesSkin = { active = false },
    },
    events = { 3.6, call("PlayBubble") },
  } } },
}
