-- Whoever draws a line with a sheathed blade reads why nothing falls, until he draws it.
local words = "A sheathed blade only cuts a fine figure."
local function line() drag({ 560, 460 }, { 760, 440 }, 0.15) wait(0.4) end

arrive "Island1_1" wait(2) hear()
line()
expect(not sees(words), "a drawn blade has nothing to say")
tap "Scabbard" wait(0.4) line()
see(words, 1)
tap "Scabbard" gone(words, 1)
line()
expect(not sees(words), "it is drawn again")
