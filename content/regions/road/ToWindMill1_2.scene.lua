return include "regions/road/besideTheCows.lua" "regions/road/ToWindMill1_2"
