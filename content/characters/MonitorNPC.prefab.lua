-- The guard of the meadow, and its gun with the daisy.
return include "characters/person.lua" ("MonitorNPC", {
  always = "body head",
  hidden = "gun bulletHoles gunfire",
  appears = { call("Hide", "gunfire") },
  commands = {
    MonitorNPC_Normal = { call("Hide", "gun") },
    MonitorNPC_ShowGun = { call("Show", "gun") },
    MonitorNPC_Shoot = {
      call("Sound", "monitorNPC_GunShotBackGround"),
      call("Sound", "monitorNPC_GunShot"),
      call("Show", "gunfire"),
      call("Shake", 0.01),
      given,
      call("Hide", "gunfire"),
      call("StopShaking"),
    },
    MonitorNPC_ShowBulletHoles = { call("Show", "bulletHoles") },
    MonitorNPC_HideBulletHoles = { call("Hide", "bulletHoles") },
  },
})
