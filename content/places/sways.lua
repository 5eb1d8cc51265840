-- What hangs or stands loosely leans to and fro, so many degrees, and is back after so many seconds:
--   lantern = sways(3, 2.1)
return function(degrees, period) return { Swaying = { degrees = degrees, period = period } } end
