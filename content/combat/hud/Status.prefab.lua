-- Coins and the sheathed blade, beside the book.
return { name = "Status", rect = { anchor = { 1, 1 }, position = { -220, -40 }, size = { 260, 96 } }, Canvas = {} }
