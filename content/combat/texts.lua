-- What the fight says on the screen.
return {
  Cuts = { en = "cuts", zh = "連斬", zh_CN = "连斩" },
}
