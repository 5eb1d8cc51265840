-- Looks that scenes share.
return {
  Water = { WATER_ON = 1 },
}
