-- The tunnel that clears its throat.
require "regions/dungeon/tunnel"
tunnel(false, true)
