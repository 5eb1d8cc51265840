-- Names a misspelt word of a table, which would else do nothing:
--   known("a place", o, "taps doors saves")
return function(what, o, words)
  for word in pairs(o) do
    if type(word) == "string" and not (" " .. words .. " "):find(" " .. word .. " ", 1, true) then
      error(("%s knows no %s"):format(what, word), 0)
    end
  end
end
