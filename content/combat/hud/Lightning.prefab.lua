-- The button of the lightning strike, at the right under the book.
return { name = "Lightning", rect = { anchor = { 1, 1 }, position = { -50, -200 }, size = { 132, 132 } }, Canvas = {} }
