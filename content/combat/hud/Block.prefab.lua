-- The button that blocks, for thumbs, at the lower right.
return { name = "Block", rect = { anchor = { 1, 0 }, position = { -60, 60 }, size = { 200, 200 } }, Canvas = {} }
