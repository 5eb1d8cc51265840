-- The church's two ropes, whose they are, and what happens where somebody pulls one. Both hang on the same bell.
local function ring(name)
  return ("Swing('bellPull%s', 7, 1.2) Swing('bell', 26, 2.4) PlayOneShot('churchBell')"):format(name)
end
local function pull(name)
  return { run = ring(name) .. ("\nwait 1\nTalk('City/Church/Bell%s')"):format(name) }
end

return {
  bellPullLaurel = pull "Laurel", bellPullYanny = pull "Yanny", ring = { ring "Laurel", ring "Yanny" },
  signs = {
    bellPullLaurel = { { "BellPull/Laurel", 468, 360, width = 62, ink = "#2a1c38" } },
    bellPullYanny = { { "BellPull/Yanny", 652, 360, width = 62, ink = "#2a1c38" } },
  },
}
