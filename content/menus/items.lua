-- Everything that can be carried, with its slot in the bag. Names and descriptions stand in items.texts.lua.
local slots = { Coin = 0, Katana = 1, TheNoteInTheMouth = 2, DungeonKey = 3, DrakeJournalName1 = 4,
  DrakeJournalName2 = 5, DrakeJournalName3 = 6,
  DrakeJournalName4 = 7, Ruby = 8, HealingStone = 9, BrokenMask = 10, Fish = 11, Beef = 12, ChurchBadge = 13,
  KeyOfEverything = 14,
  MonsterGrowthHormone = 15, SeahorseNerve = 16, FarewellLetter = 17, UnknownKey = 18, AmazingLeaf = 19,
  UndefinedKey = 20, Relic = 21,
  HellFlowerPaint = 22, LightningStone = 23, GhostBusinessCard = 24, LabInvitation = 25, NinjaDaily = 26,
  OldPhotoLeft = 27, OldPhotoRight = 28,
  PoisonDagger = 29, BrokenChickToy = 30, HarpyBone = 34, SpiderQueenLeg = 36, HemomorphElixir = 37,
  PhoenixHairTonic = 38, LifeEssence = 39 }

local items = {}
for name, slot in pairs(slots) do
  items[#items + 1] = {
    name = name, itemIndex = slot, IsStackable = name == "Coin", isAcquired = false, IsOwn = false, Number = 0,
    Description = name .. ".About",
  }
end
table.sort(items, function(a, b) return a.itemIndex < b.itemIndex end)
return items
