-- The general store sells in talks, whoever stands behind the counter, and answers those who can't pay, change their
-- minds or have everything.
arrive "GeneralStore"

local function visit(on, isDead)
  order(("Set('Day', %d) Set('IsMorning', %s) Set('TimeLine', %d) Set('IsDead.Christie', %s)")
    :format(on[1], tostring(on[2]), on[1] * 2 - (on[2] and 1 or 0), tostring(isDead)))
  enter "GeneralStore" wait(3)
end
local function coins() return order "return Item('Coin')" end
local function speaker() return readUntil(function() return (said() or {}).name end) end

order [[Set("City.GeneralStore.JoeIntro", true) Set("City.GeneralStore.Night3.IsLaurelIntroduced", true)]]
visit({ 1, true }, false)
expect(coins() == 0)
tap "monsterGH" expect(speaker() == "Christie")
hear "Six."
expect(shown "monsterGH" and order "return Item('MonsterGrowthHormone')" == 0, "it was a present")

order "AddCoin(13)"
tap "monsterGH" hear "Never mind."
expect(coins() == 13)
tap "monsterGH" hear("Four.", "Six.")
expect(coins() == 7 and not shown "monsterGH" and story "Attributes.Aggressive" == 11)

visit({ 4, true }, true)
expect(not shown "monsterGH", "it has been sold")
tap "seahorseNerve" expect(speaker() == "Laurel")
hear "Four coins."
expect(coins() == 3 and story "Attributes.Calm" == 11)

visit({ 6, true }, true)
tap "hellFlower" expect(speaker() == "Page", "somebody is behind the counter")
hear "Put three coins in the till."
expect(coins() == 0 and story "Attributes.Insight" == 11)

visit({ 5, true }, true)
tap "JoeHere" hear()
expect(story "City.GeneralStore.IsSoldOut")
