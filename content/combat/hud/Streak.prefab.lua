-- The count of cuts, at the left, half way up.
return { name = "Streak", rect = { anchor = { 0, 0.5 }, position = { 130, 60 }, size = { 260, 300 } }, Canvas = {} }
