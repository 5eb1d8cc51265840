-- Either knight of the board: include "characters/knight.lua" ("CastleKnightA").
return function(name)
  return include "characters/person.lua" (name, {
    { "full onlyHelmet onlySword" },
    commands = {
      [name .. "_ShowFull"] = { call("Only", "full") },
      [name .. "_ShowOnlyHelmet"] = { call("Only", "onlyHelmet") },
      [name .. "_ShowOnlySword"] = { call("Only", "onlySword") },
      [name .. "_ShowNothing"] = { call("Hide", "full onlyHelmet onlySword") },
      [name .. "_Flip"] = { call("Flip", "full onlyHelmet onlySword") },
    },
  })
end
