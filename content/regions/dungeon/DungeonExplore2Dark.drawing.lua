-- The way to the right: nobody does.
require "regions/dungeon/tunnel"
tunnel(true)
