#pragma once
#include <map>
#include <string>
#include <vector>

#include "engine/data/Type.h"
#include "game/core/FSMState.h"

namespace game {

// One thing that may happen to the music when a scene is entered.
struct MusicChoice {
  std::map<std::string, engine::Data> when;  // story variables: true, false, or the range { from, to }
  std::string play;                          // this track, unless it plays already
  std::string stop;                          // this track, or "all", "current", "inserted"
  std::string remember;                      // comes back when an inserted track goes, but isn't started now

  template <class V> static void Describe(V& v) {
    v.Field("when", &MusicChoice::when);
    v.Field("play", &MusicChoice::play);
    v.Field("stop", &MusicChoice::stop);
    v.Field("remember", &MusicChoice::remember);
  }
};

// What the scenes of an area sound like. Scenes in no row leave everything as it is.
struct AreaSounds {
  struct Music {
    std::vector<FSMState> scenes;
    std::vector<MusicChoice> choices;  // the first one that holds
    std::string stopOnLeaving;

    template <class V> static void Describe(V& v) {
      v.Field("scenes", &Music::scenes);
      v.Field("choices", &Music::choices);
      v.Field("stopOnLeaving", &Music::stopOnLeaving);
    }
  };
  struct Ambience {
    std::vector<FSMState> scenes;
    std::string start, stop;  // on entering and on leaving

    template <class V> static void Describe(V& v) {
      v.Field("scenes", &Ambience::scenes);
      v.Field("start", &Ambience::start);
      v.Field("stop", &Ambience::stop);
    }
  };
  std::vector<Music> music;
  std::vector<Ambience> ambience;

  template <class V> static void Describe(V& v) {
    v.Field("music", &AreaSounds::music);
    v.Field("ambience", &AreaSounds::ambience);
  }
};

}  // namespace game
