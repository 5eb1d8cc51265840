-- Those whom the six days have cost, as far as anybody counted.
return include "menus/names.lua".scroll("VictimsList", "VictimsList", {}, "menus/names/victims.txt", "VictimsHeading")
