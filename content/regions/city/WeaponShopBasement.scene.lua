-- Under the weapon shop: a cellar papered like a nursery, and a chair.
local stand = include "places/people.lua"
local woman = "Int('TheMainStory.TheMissingWoman')"
local isFight = woman .. " < 200"

-- On the floor, head to the left.
local function lying(name, head)
  return stand("Oni", nil, {
    name = name, active = false, pose = "lies", head = head, lean = 82, feet = { 930, 652 }, depth = 3.4, size = 0.27,
  })
end

return include "places/place.lua" ("regions/city/WeaponShopBasement", {
  place = "Location/WeaponShopBasement", isClear = true,
  cast = { always = "Witch Oni Meelia Vasco" },
  taps = { book = "City/WeaponShop/Book", doorpost = "SideQuests/OniTheOnly/Joined" },
  cards = {
    SetOldPhotoLeftPanel = {
      "regions/city/WeaponShopBasementCloseUps#oldPhotoLeftPanel",
      "regions/city/WeaponShopBasementCloseUps#oldPhotoLeftBack",
    },
    SetBookPanel = "regions/city/WeaponShopBasementCloseUps#bookPanel",
  },
  offers = {
    SetCloset = "closet", ShowWitchBlood = "WitchBlood",
  },
  functions = {
    ShowWicthTie = "SetWitchTied(true)", ShowWitchSit = "SetWitchTied(false)",
    OniRuns = "Vanish('OniInBasement', 0.4) PlayOneShot('stepWood')",
    PunchSound = "PlayOneShot('punch')", HitFleshSound = "PlayOneShot('hitFlesh')",
  },
  dress = {
    lamp = { Swaying = { degrees = 2.5, period = 3.2 } },
    lamplight = { Swaying = { degrees = 2.5, period = 3.2 } },
    oldPhotoLeft = {
      Collider2D = { fit = "bounds", isTrigger = true },
      PickUpItemInScene = {
        when = "Int('SideQuests.OniTheOnly') <= 9",
        clickEvent = call("Cellar", "UILogicWeaponShopBasement.SetVariableOniTheOnlyTo10"),
      },
    },
  },
  objects = {
    stand("Witch", nil, {
      name = "WitchInScene", pose = "sits", feet = { 955, 634 }, depth = 4.6, size = 0.34, active = false,
    }),
    lying "OniInBasement", lying("OniFaceInBasement", "Worse"),
    {
      name = "Cellar",
      UILogicWeaponShopBasement = {
        ropes = "WitchTie", oni = "OniInBasement", bloody = "OniFaceInBasement",
        dark = "Dark/Colour",
      },
    },
    { name = "Dark", Canvas = { order = 4 }, children = { { name = "Colour", active = false, rect = "fill",
      Image = { color = "#01010100" } } } },
  },
  rules = {
    { on = "N3", when = isFight, show = "WitchInScene", hide = "closet", run = "InsertBGM('destinies')" },
    { on = "N3", when = isFight, talk = "TheMissingWoman/Night3/WeaponShopBasement/Start", wait = 0 },
    { on = "D4 N4 D5 N5 D6", hide = "illegalItems" },
    { when = "Int('SideQuests.OniTheOnly') >= 10", hide = "oldPhotoLeft" },
  },
  forward = {
    {
      arrow = "Bool('IsMorning')", to = "WeaponShop", step = "stepConcrete", door = "doorSmallClose",
    },
    {
      arrow = "not (Int('Day') == 3 and " .. isFight .. ")", to = "WeaponShopNight", step = "stepConcrete",
      door = "doorSmallClose",
    },
  },
})
