-- Where people stand in a talk. A figure's joint lies between its eyes, so `eyes` is its height; a step of 1.7 from the
-- middle leaves room for the answers, and the large ones stand less far apart.
local rows = {}
local function stand(eyes, step, names)
  for name in names:gmatch("%S+") do
    rows[#rows + 1] = { npcType = name, middlePos = { 0, eyes, 0 }, unit = step }
  end
end

stand(0.68, 1.7, [[
  Vasco Witch Fisherman TheSaint Robert Christie SellSword Gale UnknownWoman Laurel Yanny Vazev Ninja Igor Farmer
  SecretMan Drake Warrior1 Warrior2 Haruko MistForestElder MistForestShopOwner MistForestHypnotist CaravanLeader
  HorseRider CastleKnightA CastleKnightB Aelred PlazaMerchant1 oldMan RandomAdventurer PigeonMan HyenaMan
]])
stand(0.62, 1.46, "Meelia")  -- there is a flame in her hand at times
stand(0.3, 1.7, "Joe ShoeShinyBoyStand PoorGirl PigTina MonitorNPC")
stand(0.55, 1.65, "Oni")
stand(0.7, 1.65, "Guganza Baguer LizardMan LionMan CrocodileMan BigCow")
stand(0.3, 1.6, "ShoeShinyBoySit SmallCow BigDog GhostCandy GhostFaceless GhostLamp GhostThreeEyes GhostOldMan")
stand(0.1, 1.6, "SmallDog SmallCaterpillar CaterpillarLV2NPC")

return { nPCPositionData = rows }
