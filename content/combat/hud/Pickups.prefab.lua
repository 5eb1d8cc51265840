-- What was just picked up, over the lower edge.
return { name = "Pickups", rect = { anchor = { 0.5, 0 }, position = { 0, 120 }, size = { 600, 120 } }, Canvas = {} }
