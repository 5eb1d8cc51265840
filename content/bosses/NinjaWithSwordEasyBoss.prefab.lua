return include "bosses/ninjaWithSword.lua" (false)
