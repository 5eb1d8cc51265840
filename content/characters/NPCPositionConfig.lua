-- Who stands elsewhere in a talk than `usual`. A figure's joint lies between its eyes, so `eyes` is its height; a step
-- of 1.7 from the middle leaves room for the answers, and the large ones stand less far apart.
local rows = {}
local function stand(eyes, step, names)
  for name in names:gmatch("%S+") do
    rows[#rows + 1] = { npcType = name, middlePos = { 0, eyes, 0 }, unit = step }
  end
end

stand(0.62, 1.46, "Meelia")  -- there is a flame in her hand at times
stand(0.3, 1.7, "Joe ShoeShinyBoyStand PoorGirl PigTina MonitorNPC")
stand(0.55, 1.65, "Oni")
stand(0.7, 1.65, "Guganza Baguer LizardMan LionMan CrocodileMan BigCow")
stand(0.3, 1.6, "ShoeShinyBoySit SmallCow BigDog GhostCandy GhostFaceless GhostLamp GhostThreeEyes GhostOldMan")
stand(0.1, 1.6, "SmallDog SmallCaterpillar CaterpillarLV2NPC")

return { usual = { middlePos = { 0, 0.68, 0 }, unit = 1.7 }, nPCPositionData = rows }
