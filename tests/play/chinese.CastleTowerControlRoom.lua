-- A line is all there when its letters are, however many bytes they take: the feather comes at once.
see "bottle"
language "zh"
talk "Dungeon/Dungeon1_1_Tallies"
see("Feather", 1.5)
press "Return"
