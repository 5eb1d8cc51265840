-- The great keyhole, and an eye in it. Whoever looks through gets the whole door lifted away, each time anew.
return include "regions/bloodMoon/tour.lua" ("BloodMoonDungeon1_4", {
  cast = { always = "Drake" },
  title = "TheTimeTraveler/BloodMoon/Dungeon/Dungeon1_4", below = 150,
  chalk = { door = { 640, 500, 260, shape = "ground", depth = 2.9 } },
  taps = { door = "TheTimeTraveler/BloodMoon/Dungeon/Dungeon1_4_Door" },
  functions = {
    -- Not opened: lifted out of its frame like a page.
    SetDoor = {
      on = "SlideIn('door', 0, 9, 0.9)",
      off = "Appear('beyond', 0) Vanish('daylight', 0) Lift('door', 9, 0.9) PlayOneShot('doorHudeOpen')",
    },
  },
  forward = { after = "AssignButton", to = "BloodMoonIsland1_1" },
  backward = "BloodMoonDungeon1_3",
})
