-- The fisherman's contest by night: ten fish, then their parents, who leap the other way up. Each is lost once first.
local function catchAll()
  waitFor(function()
    for _, part in ipairs { "body", "fin" } do
      local x, y = place(part)
      if sees(part) and y > 100 and y < 560 then drag({ x - 190, y - 60 }, { x + 190, y + 60 }, 0.05) end
    end
    return player "talking" == 1
  end, 40)
end
local function loseAndTryAgain()
  waitFor(function() return player "talking" == 1 end, 60)
  readUntil(function() return sees "Again." end)
  tap "Again."
  see("Panel", 15) hear()
end

arrive "Island_Sea"
order [[Set("TheMainStory.LeaveTheIsland", 45) Set("Day", 1) Set("IsMorning", false)]]
enter "Island_Sea" arrive "Island_Sea"
see "Panel" hear() see "10" loseAndTryAgain() see "10" catchAll()
readUntil(function() return sees "Fifteen. Twenty seconds." end) hear()
see "15" see "demonScene" loseAndTryAgain() see "15" see "demonScene" catchAll()
local purse = order [[return Item("Coin")]]
hear()
expect(story "SideQuests.FishingMaster" == 3)
expect(order [[return Item("Coin")]] == purse + 10, "ten coins, said he")
expect(order [[return Quest("FishingMaster")]] == 4, "the quest stays open")
see "Forward" wait(1) tap "Forward" arrive "ToBeachNight"
