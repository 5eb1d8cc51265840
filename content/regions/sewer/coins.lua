-- Coins that lie about; one taps them, and they are remembered for the whole game: coins("Sewer1Mid", "coins", "Ledge") jump
-- from there to the ledge. With `stays` what they lay in is still there afterwards.
return function(location, part, where, stays)
  return {
    ClickToGetItem = { startTrans = part, endTrans = where, ShakingPower = 0.02, disappearIfAcquire = not stays, coinLocation = location },
    Collider2D = { fit = "bounds", isTrigger = true },
    Tap = call("ClickToGetItem.GetCoin"),
  }
end
