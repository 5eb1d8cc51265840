#pragma once
#include <map>
#include <string>
#include <vector>

#include "engine/data/Type.h"
#include "game/core/FSMState.h"

namespace game {

// One thing that may happen to the music when a scene is entered.
struct MusicChoice {
  std::string when;      // a condition, as in conversations
  std::string play;      // this track, unless it plays already
  std::string stop;      // this track, or "all", "current", "inserted"
  std::string remember;  // comes back when an inserted track goes, but isn't started now

  template <class V> static void Describe(V& v) { FIELDS(when, play, stop, remember); }
};

// What the scenes of an area sound like. Scenes in no row leave everything as it is.
struct AreaSounds {
  struct Music {
    std::vector<FSMState> scenes;
    std::vector<MusicChoice> choices;  // the first one that holds
    std::string stopOnLeaving;

    template <class V> static void Describe(V& v) { FIELDS(scenes, choices, stopOnLeaving); }
  };
  struct Ambience {
    std::vector<FSMState> scenes;
    std::string start, stop;  // on entering and on leaving

    template <class V> static void Describe(V& v) { FIELDS(scenes, start, stop); }
  };
  std::vector<Music> music;
  std::vector<Ambience> ambience;
  std::map<std::string, std::string> inserted;  // what talks call a track

  template <class V> static void Describe(V& v) { FIELDS(music, ambience, inserted); }
};

}  // namespace game
