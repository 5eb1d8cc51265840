-- What the weapon shop has by day and by night: a carpet that slides off a trapdoor, and weapons that hang loosely.
local burns = include "places/burns.lua"
local function loose()
  return { layer = "Enviroment", Collider2D = { fit = "picture" }, Body2D = {}, Tap = call("Falling.Fall"),
    Falling = {} }
end

return {
  dress = {
    shield = loose(), hammer = loose(), price = loose(),
    embers = burns.light(2.3),
  },
  objects = {
    { name = "Smithy", UILogicWeaponShop = { carpet = "carpetTransform", aside = 4.1 } },
    { name = "Floor", layer = "Enviroment", position = { 0, -2.9, 5 }, Collider2D = { box = { 30, 0.6 } } },
    {
      name = "Blame", position = { 0, -2.4, 5 }, Collider2D = { box = { 30, 0.3 }, isTrigger = true },
      ConversationTrigger = { title = "WeaponShopBlame", when = "call",
        condition = "Int('Day') <= 3 and Bool('IsMorning')" },
      ItemDropEnviromentTrigger = { onAction = { call("Blame", "ConversationTrigger.Start") } },
    },
  },
}
