-- The way to the left: somebody pays for the torches.
require "regions/dungeon/tunnel"
tunnel(false)
