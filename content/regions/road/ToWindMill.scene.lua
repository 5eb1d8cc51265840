return include "regions/road/beforeTheGate.lua" "regions/road/ToWindMill"
