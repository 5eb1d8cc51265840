#pragma once
#include <string>

#include "engine/data/Describe.h"

namespace game {

// Where the game asks how others have decided, and the names by which advertisements are asked for. As shipped all of
// it is empty: then nothing is ever sent.
struct OnlineConfig {
  std::string address;  // of the server: "https://..."
  std::string tester;   // the account of `LoginManager`
  std::string interID, bannerID, rewardedId, keyword;

  template <class V> static void Describe(V& v) { FIELDS(address, tester, interID, bannerID, rewardedId, keyword); }
};

}  // namespace game
