-- The strip of those who fight along, at the right under the lightning.
return { name = "Companions", rect = { anchor = { 1, 1 }, position = { -40, -340 }, size = { 200, 460 } }, Canvas = {} }
