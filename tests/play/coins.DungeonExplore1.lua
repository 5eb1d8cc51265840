-- A won fight pays: one coin is picked up by hand, the others when one leaves. The count of cuts ends with a wound.
local function purse() return order [[return Item("Coin")]] end

arrive "DungeonExplore1"
waitFor(function() return fight "Caterpillar" end, 20)
waitFor(function() return enemy().parts end, 20)
local before = purse()
wait(1)
slash(enemy().parts[1]) wait(0.7) slash(enemy().parts[1])
see("cuts", 1)
win()
local x, y = place "CoinItself"
tap { x, y }
wait(0.1)
expect(purse() == before + 1, "the coin that was touched is in the purse")
see "Left" wait(0.5)
enter "Dungeon1_1" arrive "Dungeon1_1"
expect(purse() == before + 4, "the others came along: " .. purse())

-- Whoever saves while coins lie about has them on that page.
enter "JapaneseShrine" arrive "JapaneseShrine"
waitFor(isFree, 30)
before = purse()
touch "coins" wait(2)
expect(purse() == before, "six coins lie before the doors")
touch "bottle" touch "Slot1" touch "Yes" see "Load" wait(0.3)
touch "Load" wait(0.3) touch "Slot1" touch "Yes"
arrive "LoadingSavingFile" arrive "JapaneseShrine"
expect(purse() == before + 6, "saved with " .. before + 6 .. " coins, loaded with " .. purse())
