-- Coins that lie about. They jump out when somebody taps them, and the game remembers it:
--   dress = { coins = coins("Sewer1Mid", "coins", "Ledge") }   which, the part that has them, and where they land
-- With `stays` that part is still there afterwards.
return function(location, part, where, stays)
  return {
    ClickToGetItem = {
      startTrans = part, endTrans = where, ShakingPower = 0.02, disappearIfAcquire = not stays, coinLocation = location,
    },
    Collider2D = { fit = "bounds", isTrigger = true },
    Tap = call("ClickToGetItem.GetCoin"),
  }
end
