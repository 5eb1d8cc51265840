#pragma once
#include <filesystem>
#include <map>
#include <set>

#include "engine/objects/Object.h"
#include "engine/writing/TalkCheck.h"
#include "game/places/Visit.h"

namespace game {

struct PossibleTalk { std::string title, when; };

// Reads what scenes say about themselves as a strict editor does: parts that they name must exist, and whoever comes on
// the stage of their talks must be loaded on that day.
class PlaceCheck {
 public:
  // With the folder in which the classes of places stand, since they begin talks and load people, too.
  explicit PlaceCheck(const std::filesystem::path& classes);

  // The objects of one scene or prefab.
  void Read(const engine::Object& objects, const std::string& file);

  std::vector<engine::StoryCode> code;  // what they ask and order
  std::set<std::string> places;         // the scene files that say something about themselves

 private:
  using People = std::set<NPCType>;

  void ReadCode(const Visit& visit, const std::string& file);
  void ReadDays(const Visit& visit, const std::string& file);
  void ReadSounds(const Visit& visit, const std::string& file);
  void ReadParts(const Visit& visit, const engine::Object& objects, const std::string& file);
  void ReadCast(const engine::Object& objects, const std::string& file);
  void ExpectPeople(const PossibleTalk& talk, const std::string& moment, const People& loaded, const std::string& file);

  std::map<std::string, std::string> classes_;  // their code, by the name of the place
};

}  // namespace game
