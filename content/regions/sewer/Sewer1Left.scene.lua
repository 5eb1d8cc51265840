-- A meadow of arrows, a lever without a handle, and a handle without a lever.
local pulled = "Bool('Sewer.isHandlePull')"

-- What one sees on looking down lies before all that stands here.
local function near(order) return { sprite = { sortingLayer = "NPC", order = order } } end
local dress = { boots = near(1), toe = near(2), lastArrow = near(3) }

-- A barrel gives way at the second blow or the third, and there was a coin in it.
for i = 1, 3 do
  dress["barrel" .. i] = {
    layer = "Wood",
    Collider2D = { fit = "picture", isTrigger = true },
    Body2D = { type = "kinematic" },
    SlicedObjectSettings = { dropValue = 1 },
    TriggerHandler = {},
    HitToGetItem = {
      maxHP = 50, sliceable = true, ShakingPower = 0.03,
      startTrans = "barrel" .. i, endTrans = "BeforeBarrel" .. i,
    },
  }
end

return include "regions/sewer/sewer.lua" ("Sewer1Left", {
  chalk = { lever = {} },
  taps = {
    handle = {
      run = "Set('Sewer.isHandleAcquired', true) Appear('Finds Found1', 0) PlayOneShot('acquireItem')", isTaken = true,
    },
    lever = { run = [[
      if not Bool('Sewer.isHandleAcquired') then Talk('Castle/Sewer/Lever')
      elseif not Bool('Sewer.isHandlePull') then PullHandle() end
    ]] },
  },
  dress = dress,
  functions = {
    AutoShoot = "Tell('Trap', 'ArrowOnTheGround.AutoShoot')",
    KillShoot = "Tell('Trap', 'ArrowOnTheGround.KillShoot')",
    -- It goes too far, and comes back. Then the slit shuts like an eye.
    PullHandle = [[
      Set('Sewer.isHandlePull', true) PlayOneShot('trapSwitch') Appear('leverHandle', 0) Vanish('circle', 0.3)
      wait 0.25
      Turn('leverHandle', 165, 0.45)
      wait 0.45
      Turn('leverHandle', 140, 0.3) Appear('dust', 0.2) PlayOneShot('murderRoomEarthquake') Shake(0.01, 2)
      wait 0.3
      Appear('slitShut', 0) Vanish('slit', 0) PlayOneShot('doorSmallClose')
      wait 1.2
      Vanish('dust', 1)
    ]],
    -- Twenty arrows. One looks down at oneself, and one's foot is still there.
    GoStraightOn = [[
      CameraZoomIn() PlayOneShot('stepWater') PlayOneShot('arrowsKillShot') KillShoot()
      wait 0.5
      PlayOneShot('sharpAttack') CameraZoomOut()
      wait 0.6
      SlideIn('boots toe lastArrow', 0, -3.4, 0.3)
      wait 0.5
      Swing('toe', 6, 0.5)
    ]],
    LookUp = "SlideOut('boots toe lastArrow', 0, -3.4, 0.3)",
    -- He comes over, and nods along them. Then again, more slowly.
    CountRibs = [[
      Tell('FlyingSkull', 'SewerSkullInScene.ComeBeside', 'AboveTheSeat', 5.5)
      wait 2
      PlayOneShot('ribsCounted') Swing('familySeat', 1.5, 4) Swing('FlyingSkull', 9, 1.7)
      wait 1.8
      Swing('FlyingSkull', 12, 2.6)
    ]],
  },
  objects = {
    { name = "AboveTheSeat", position = { -0.92, 0.85, 0 } },
    { name = "BeforeBarrel1", position = { 0.75, -1.05, 0 } },
    { name = "BeforeBarrel2", position = { 1.05, -1.15, 0 } },
    { name = "BeforeBarrel3", position = { 1.35, -1.05, 0 } },
    -- They come down where one would walk, beside the handle.
    { name = "FarLeft", position = { -0.4, -1.2, 3 } }, { name = "FarRight", position = { 0.95, -1.2, 3 } },
    { name = "NearLeft", position = { 0.35, -2.2, 2 } }, { name = "NearRight", position = { 2.1, -2.2, 2 } },
    { name = "Trap", ArrowOnTheGround = {
      Arrow = "screen/FallenArrow", arrowStartingY = 4, minSize = 0.6, maxSize = 1.5,
      topLeft = "FarLeft", topRight = "FarRight", bottomLeft = "NearLeft", bottomRight = "NearRight",
    } },
  },
  rules = {
    { when = "Bool('Sewer.isHandleAcquired')", hide = "handle" },
    { when = pulled, show = "slitShut leverHandle", hide = "slit circle", run = "Turn('leverHandle', 140, 0)" },
    { when = "not " .. pulled, run = "AutoShoot()" },
    {
      when = "Int('SideQuests.AelredChest') == 2", run = "SetBlurAndBloom(0, 0, 0, 0, 5)",
      wait = 2, talk = "SideQuests/AelredChest/FoundPileOfBone",
    },
  },
  -- Its arrow stands in the far mouth, where it doesn't hide the handle.
  forward = { { when = pulled, to = "Sewer2Left", at = { 640, 390 } }, { talk = "Castle/Sewer/Sewer1Left" } },
  right = "Sewer1Mid",
})
