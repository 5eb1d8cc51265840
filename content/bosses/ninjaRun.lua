-- How they run, he and his shadows: bent forward, the arms behind them. `length` is two steps.
return function(length)
  local half = length / 2
  local function steps(a, b) return { 0, a, half, b, length, a } end
  return {
    body = { rotation = { 0, 15, length, 15 }, y = { 0, 0, half / 2, 0.1, half, 0, half * 1.5, 0.1, length, 0 } },
    leftLeg = { rotation = steps(-46, 34), scaleY = steps(0.8, 1) }, rightLeg = {
      rotation = steps(34, -46), scaleY = steps(1, 0.8),
    },
    face = { rotation = steps(-12, -8) },
    leftArm = { rotation = steps(20, 26) }, leftForeArm = { rotation = steps(24, 16) }, leftHand = {
      rotation = steps(56, 48),
    },
    rightArm = { rotation = steps(-150, -158) }, rightForeArm = { rotation = steps(60, 48) },
  }
end
