-- The strip of paper that hints are written on. `more` lies on it: the key to press, as a rule.
return function(anchor, position, width, more)
  local words = {
    name = "Words",
    rect = { anchorMin = { 0, 0 }, anchorMax = { 1, 1 }, position = { 0, 9 }, size = { -140, -56 } },
    Label = { align = "centre", vertical = "middle" },
  }
  return {
    name = "Strip",
    rect = { anchor = anchor, position = position, size = { width, 146 } },
    image = "screen/hints#strip",
    children = { words, more },
  }
end
