-- A cactus with coins in it, which falls for a tap: what a sheet of the drawing has more.
--   dress = { cactusGale = purse("cactusGale", "Desert3Cactus1") }
-- It gives them once in a game, as that place remembers. They land at the scene's object "BeforeTheCacti".
return function(name, place)
  return {
    ClickToGetItem = { startTrans = name, endTrans = "BeforeTheCacti", ShakingPower = 0.05, coinLocation = place },
    Tap = call("ClickToGetItem.GetCoin"), Collider2D = { fit = "bounds", isTrigger = true },
  }
end
