-- What a new game begins with; everything else is 0, false or empty.
return {
  Day = 1, IsMorning = true, TimeLine = 1,
  ["TheMainStory.TheMissingWoman.isRosebethAlive"] = true,
  ["TheMainStory.TheMissingWoman.isOniAlive"] = true,
  ["TheMainStory.GiveHemomorphElixirTo"] = 3,  -- to nobody
  ["Attributes.Courage"] = 10, ["Attributes.Aggressive"] = 10, ["Attributes.Energetic"] = 10,
  ["Attributes.Calm"] = 10, ["Attributes.Insight"] = 10,
}
