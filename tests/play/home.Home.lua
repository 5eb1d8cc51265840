-- Four ways in which home can be found, by what has become of the elixir and of Meelia.
local endings = {
  { [[Set("TheMainStory.GiveHemomorphElixirTo", 0)]], "It lights up whenever you're about to go." },
  { [[Set("TheMainStory.GiveHemomorphElixirTo", 1)]], "Good morning. Seven o'clock. All twelve of them." },
  { [[Set("TheMainStory.GiveHemomorphElixirTo", 3)]], "Go on. I'll wait until you've finished." },
  { [[Set("SideQuests.UltimateGoal.TakeMeeliaToTheSaint", true)]], "We burned the letter. We know it by heart." },
}
arrive "Home"
order [[Set("Day", 5) Set("TimeLine", 10)]]
for _, ending in ipairs(endings) do
  order(ending[1])
  enter "Home" arrive "Home"
  readUntil(function() return sees(ending[2]) end)
  readUntil(function() return state() == "InnRoom" end)
end
