#pragma once
#include "game/flow/Run.h"

namespace game {

// How far the corridor has got in this run. Whoever dies in it goes on from there.
struct JapaneseLoopManager : PerRun<JapaneseLoopManager> {
  enum class AnimationSeq {
    none,  // it begins with the voice
    Seq1,  // the first hole has been seen: the corridor runs at once
    Seq2,  // the forward half is over: the shrine's door leads to the other one
  };
  AnimationSeq currentSeq = AnimationSeq::none;
};

}  // namespace game
