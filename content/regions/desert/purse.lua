-- A cactus with coins in it, which falls for a tap: what a sheet of the drawing has more.
--   dress = { cactusGale = purse("cactusGale", "Desert3Cactus1") }      the place at which it is remembered, for once is enough
-- The scene says with an object "BeforeTheCacti" where they land.
return function(name, place)
  return {
    ClickToGetItem = { startTrans = name, endTrans = "BeforeTheCacti", ShakingPower = 0.05, coinLocation = place },
    Tap = call("ClickToGetItem.GetCoin"), Collider2D = { fit = "bounds", isTrigger = true },
  }
end
