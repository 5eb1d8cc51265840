-- Coins that lie about, or hang in a cactus. They jump out when somebody taps them, once in a game:
--   dress = { coins = coins("Sewer1Mid", "coins", "Ledge", { count = 3 }) }
-- Under which name the game remembers it, the part that has them, and the object at which they land; how many there are
-- (as many as one sees, else one). With `stays` that part is still there afterwards.
return function(location, part, where, o)
  o = o or {}
  return {
    ClickToGetItem = {
      startTrans = part, endTrans = where, coinNum = o.count, ShakingPower = 0.05, disappearIfAcquire = not o.stays,
      coinLocation = location,
    },
    Collider2D = { fit = "bounds", isTrigger = true },
    Tap = call("ClickToGetItem.GetCoin"),
  }
end
