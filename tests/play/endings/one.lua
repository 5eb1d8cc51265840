-- One of the seven games; tools/endings plays them all.
dofile "tests/play/endings/game.lua"
local game = games[tonumber(os.getenv "ENDING")]
play(game)
print(game.endings)
