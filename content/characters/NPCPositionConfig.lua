-- Where people stand in a talk. A figure's joint lies between its eyes, so `eyes` is its height; most stand a step of
-- 0.95 from the middle, the large ones less far apart.
local rows = {}
local function stand(eyes, step, names)
  for name in names:gmatch("%S+") do
    rows[#rows + 1] = { npcType = name, middlePos = { 0, eyes, 0 }, unit = step }
  end
end

stand(0.55, 0.95, [[
  Vasco Witch Fisherman TheSaint Robert Christie SellSword Gale UnknownWoman Laurel Yanny Vazev Ninja Igor Farmer
  SecretMan Drake Warrior1 Warrior2 Haruko MistForestElder MistForestShopOwner MistForestHypnotist CaravanLeader
  HorseRider CastleKnightA CastleKnightB Aelred PlazaMerchant1 oldMan RandomAdventurer PigeonMan HyenaMan
]])
stand(0.35, 0.95, "Meelia Joe ShoeShinyBoyStand PoorGirl PigTina MonitorNPC")
stand(0.75, 0.85, "Oni Guganza Baguer LizardMan LionMan CrocodileMan BigCow")
stand(0.05, 0.9, "ShoeShinyBoySit SmallCow BigDog GhostCandy GhostFaceless GhostLamp GhostThreeEyes GhostOldMan")
stand(-0.25, 0.9, "SmallDog SmallCaterpillar CaterpillarLV2NPC")

return { nPCPositionData = rows }
