#pragma once
#include "engine/objects/References.h"

namespace game {

// An exhibition of everything that scenes can be furnished with: `./play --scene gallery`. The rooms are the children
// of its object; the arrows lead from one to the next.
class Gallery : public engine::Component {
 public:
  void Next() { Enter(room_ + 1); }
  void Previous() { Enter(room_ - 1); }

  // To try what costs something.
  void GiveCoins(int count);

  void OnStart() override { Enter(0); }
  template <class V> static void Describe(V& v) { OPERATIONS(Next, Previous, GiveCoins); }

 private:
  void Enter(int room);
  int room_ = 0;
};

}  // namespace game
