-- A won fight pays: one coin is picked up by hand, the others when one leaves. A wound ends the count of cuts and
-- poisons, a parry gives strength, a death gives health.
local function purse() return order [[return Item("Coin")]] end

arrive "DungeonExplore1"
waitFor(function() return fight "Caterpillar" end, 20)
waitFor(function() return enemy().parts end, 20)
local before = purse()
wait(1)
slash(enemy().parts[1]) wait(0.7) slash(enemy().parts[1])
see("cuts", 1)

-- What a wound, a parry and a death bring. `leap` is the largest step from one frame to the next.
local function leap(what, frames)
  local most, last = 0, player(what)
  for _ = 1, frames do
    frame()
    most, last = math.max(most, player(what) - last), player(what)
  end
  return most
end
local function isWarned() return (enemy().warned or 9) < 0.05 end

if enemy().state ~= "Stand" then act "StandUp" wait(1.5) end
act "Spit"
waitFor(isWarned, 20)
slash(enemy().parts[1]) wait(0.1)
expect(player "streak" > 0)
waitFor(function() return player "hp" < player "maxHP" - 2 end, 3) wait(0.03)
expect(player "streak" == 0, "a wound doesn't end the count")
local hurt = player "hp"
wait(0.5)
expect(player "hp" < hurt, "his spit doesn't poison")
waitFor(function() weaken(60) return player "energy" > 95 end, 20)
waitFor(function() weaken(60) return isWarned() end, 20)
slash(enemy().parts[1]) wait(0.2) hold "Space"
expect(leap("energy", 50) > 3, "a parry gives no strength")
release "Space"
wait(1) weaken(50)
local count = #enemies()
waitFor(function() exhaust(1) slash(enemy().parts[1]) wait(0.3) return #enemies() < count end, 20)
expect(leap("hp", 240) > 1 and player "battle" == 1, "the dead leave no health")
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
