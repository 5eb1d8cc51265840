-- How much the auras weigh on the player, at the left edge under the gauges.
return { name = "Pressure", rect = { anchor = { 0, 1 }, position = { 40, -270 }, size = { 96, 360 } }, Canvas = {} }
