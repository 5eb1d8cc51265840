return include "regions/road/besideTheCows.lua" ("regions/road/ToWindMill1_2Night", "#6a78b0")
