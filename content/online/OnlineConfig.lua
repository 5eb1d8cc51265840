-- Without an address nothing is sent to anybody. What a server must answer is told in game/online/Backend.h.
return {
  address = "",
}
