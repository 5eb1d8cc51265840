-- What a drawing's atlas knows of its sheets:
--   local sheet, place = atlas.find("regions/city/InnIndoor#clock")   and where it lies, counted from the back
--   local joint = atlas.joint(sheet)                                  where it hangs or turns, in pixels of the drawing
return {
  find = function(picture)
    local drawing, name = picture:match "(.+)#(.+)"
    for i, sheet in ipairs(include(drawing .. ".atlas.lua").groups) do
      if sheet.name == name then return sheet, i end
    end
  end,
  joint = function(sheet) return sheet.joint or { sheet.x + sheet.width / 2, sheet.y + sheet.height / 2 } end,
}
