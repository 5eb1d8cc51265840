-- The white knight. It is your move.
require "characters/castleKnight"
figure()
castleKnight("#e4e6ee", "#c8283e", "#5a6490", 1)
