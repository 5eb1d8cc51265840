-- The harpy at the lake: her claws can be caught, whoever makes her stagger stops the rain of fire, and each wing is a
-- large piece of her life.
local function she() return enemy "Harpy" end
local function her(name) return partOf(she(), name) end
local function cut(name, length, turn) cutPart(she, name, length, turn) end
local function idle() waitFor(function() return she().state == "Idle" end) end

arrive "ToMistForest4_1"
order [[Set("TheMainStory.TheMissingWoman.isRosebethSentToMistForest",
  true) Set("TheMainStory.TheMissingWoman.isRosebethAlive", true)]]
order [[Set("IsDead.Vasco", true)]]
enter "ToMistForest4_1" arrive "ToMistForest4_1"
see "vascoDeadBody" wait(1) tap "vascoDeadBody" see "Panel" hear("Look up.", "Draw the sword.")
idle()
act "ClawAttack" wait(0.65) hold "Space" wait(1.6) release "Space"
expect(player "parries" > 0, "the claws weren't caught")

idle()
weaken(25) see "Do lie down. You'd be soft, in a nest."
weaken(100)
act "FireAttack2"
waitFor(function() return player "hp" < 98 end)
act "Stagger" wait(0.2)
local left = player "hp"
wait(1)
expect(player "hp" == left, "it rains fire although she reels")

local before = enemy("Harpy").hp
while her "leftWing" do cut("leftWing", 160, 80) end
expect(before - enemy("Harpy").hp > 650, "a wing costs her too little")
expect(not her "leftWing2")
while her "rightWing" do cut("rightWing", 160, 100) end
while (enemy("Harpy").hp or 0) > 0 do cut("body", 420) end
see("Thank you. You may let go.", 12)
expect(not sees "Keep it", "what he finds lies over her last words")
waitFor(function() return player "battle" == 0 end, 12)
waitFor(function() return not story "TheMainStory.TheMissingWoman.isRosebethAlive" end)
see "Keep it" hear() see "Backward"
