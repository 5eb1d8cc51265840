-- One of two who play on.
return include "characters/knight.lua" ("CastleKnightB")
