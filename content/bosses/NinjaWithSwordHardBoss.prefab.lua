return include "bosses/ninjaWithSword.lua" (true)
