-- The guardroom an age ago. They were playing to the first red card.
return include "regions/bloodMoon/tour.lua" ("BloodMoonDungeon1_2", {
  cast = { always = "Drake" },
  title = "TheTimeTraveler/BloodMoon/Dungeon/Dungeon1_2", below = 130,
  taps = {
    turningCard = { run = [[
      PlayOneShot('touchedPaper') Throw('turningCard', 0, 0, 0.5) Stretch('turningCard', -1, 1, 0.25)
      wait 0.25
      Stretch('turningCard', 1, 1, 0.25)
    ]] },
    stool = { of = "Wood" },
  },
  forward = "BloodMoonDungeon1_3",
  backward = "BloodMoonDungeon1_1",
})
