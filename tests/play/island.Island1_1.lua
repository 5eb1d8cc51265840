-- From the beach to the boat: caterpillars at the waterfall, a fisherman without a hoe, Vasco and Meelia.
local function stage() return story "TheMainStory.LeaveTheIsland" end
-- Cuts whatever is there until nobody fights any more.
local function win()
  waitFor(function() return player "battle" == 1 end)
  waitFor(function()
    for _, part in ipairs { "headSkin", "body2Skin", "bodySkin" } do
      if sees(part) and player "energy" > 45 then
        local x, y = place(part)
        drag({ x - 200, y - 50 }, { x + 200, y + 50 }, 0.1) wait(0.3)
      end
    end
    return player "battle" == 0
  end, 90)
end

arrive "Island1_1"
see "Palms, gulls, a prison. The architect couldn't decide." hear()
expect(stage() == 1)
go("Left", "Island1_1_Branch")
win()
expect(story "Island1_1_Branch_Monsters_completed")
go("Right", "Island1_1")
go("Right", "Island1_2")
local coins = order "return Item('Coin')"
see "Right" tap "boots" hear "Look inside."
expect(order "return Item('Coin')" == coins + 1, "there is a coin in the left boot")
go("Right", "Island1_3")
see "Backward" tap "boat" hear()
expect(stage() == 1, "no boat without a hoe")
tap "fisherman" hear()
expect(stage() == 5)

-- The ninja has a play of his own.
order [[Set("TheMainStory.LeaveTheIsland", 10)]]
enter "Island1_1_Branch" arrive "Island1_1_Branch"
see "Right" tap "Right" see "DON'T MOVE! Please." hear()
win()
expect(stage() == 15)
go("Right", "Island1_1") hear() expect(stage() == 20)
go("Right", "Island1_2") hear() expect(stage() == 25)
go("Right", "Island1_3") hear() expect(stage() == 30)
tap "boat" readUntil(function() return state() == "Island_Sail" end)
