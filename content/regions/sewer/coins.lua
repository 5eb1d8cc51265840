-- Coins that lie about; one taps them, and they are remembered for the whole game: coins("Sewer1Mid", "Ledge") jump there.
return function(location, where)
  return {
    ClickToGetItem = { startTrans = "coins", endTrans = where, ShakingPower = 0.02, disappearIfAcquire = true, coinLocation = location },
    Collider2D = { fit = "bounds", isTrigger = true },
    Tap = call("ClickToGetItem.GetCoin"),
  }
end
