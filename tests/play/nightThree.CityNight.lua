-- The third night, both ways: somebody stands by in the cellar under the weapon shop, or holds Vasco back and goes
-- where that leads.
local function downTheTrapdoor()
  checkpoint "Night3Begin" arrive "InnIndoor"
  enter "ShopsNight" arrive "ShopsNight"
  wait(0.5) tap "weaponDoor" arrive "WeaponShopNight"
  wait(0.5) tap "carpetTransform"
  readUntil(function() return state() == "WeaponShopBasement" end, "Open it.")
end

arrive "CityNight"
downTheTrapdoor()
readUntil(function() return state() == "WeaponShopNight" end, "Say nothing.", "Look at the wallpaper.")
expect(story "TheMainStory.TheMissingWoman" == 100)
wait(0.5) tap "carpetTransform" hear()
expect(state() == "WeaponShopNight", "nobody goes down twice")
enter "InnIndoor" arrive "InnIndoor" hear()
see "Right" tap "Right" hear "Good night, Robert."
arrive "InnRoom"
expect(story "TheMainStory.TheMissingWoman.isOniAlive" == false, "nobody has looked after Oni")

order [[Set("TheMainStory.TheMissingWoman.isOniAlive", true)]]
downTheTrapdoor()
readUntil(function() return state() == "ShopsNight" end, "That's enough, Vasco.")
readUntil(function() return state() == "ChurchNight" end)
readUntil(function() return state() == "CathedralConfessionNight" end)
readUntil(function() return story "TheMainStory.TheMissingWoman" == 260 and not sees "Panel" end,
  "You're staying here, Oni.", "Keep the door shut.")
see "OniHere"
expect(story "TheMainStory.TheMissingWoman.isOniAlive" and not story "IsDead.Vasco", "both have lived")

-- Now the trapdoor is open, and below lies half a photograph.
enter "WeaponShopNight" arrive "WeaponShopNight"
wait(0.5) tap "carpetTransform"
readUntil(function() return state() == "WeaponShopBasement" end)
see "oldPhotoLeft" wait(0.5) tap "oldPhotoLeft" hear()
expect(story "SideQuests.OniTheOnly" == 10)
see "Forward" tap "Forward" arrive "WeaponShopNight"
