-- Whoever opens the settings while a place with a fight comes out of the dark can close them again.
arrive "Island1_1" wait(1)
enter "Island1_1_Branch"
waitFor(function()
  if sees "Settings" then tap "Settings" end
  return state() == "Island1_1_Branch"
end, 20)
expect(player "battle" == 1)
see "Leave" tap "Close" gone "Leave"
expect(player "menu" == 0 and player "speed" == 1)
