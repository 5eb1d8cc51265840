-- From the title over the road of the first days to a death and back.
local function go(name)
  see(name)
  tap(name)
  arrive(name)
end

arrive "MainMenu"
see "New Game"
tap("New Game")
arrive "Intro"
expect(story("Day") == 1 and story("Attributes.Courage") == 10, "the story begins on its first day")
local function follow(names)
  for name in names:gmatch("%S+") do go(name) end
end
-- The first cell has a play of its own.
enter "Dungeon1_2"
follow [[DungeonExplore1 DungeonExplore2 DungeonExplore3 DungeonExplore4 Dungeon1_3 Dungeon1_4 Island1_1]]
see "Right"
tap("Right")
arrive "Island1_2"
follow [[Island1_3 Island_Sail Island_Sea ToBeach CityMorning Inn InnIndoor]]

order [[Dead()]]
arrive "Dead"
arrive "InnIndoor"
see "InnRoom"
