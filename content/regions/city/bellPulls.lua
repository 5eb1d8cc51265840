-- What happens where somebody pulls one of the church's two ropes. Both hang on the same bell.
local function pull(name)
  return { run = ([[
    Swing('bellPull%s', 7, 1.2) Swing('bell', 26, 2.4) PlayOneShot('churchBell')
    wait 1
    Talk('City/Church/Bell%s')
  ]]):format(name, name) }
end

return { bellPullLaurel = pull "Laurel", bellPullYanny = pull "Yanny" }
