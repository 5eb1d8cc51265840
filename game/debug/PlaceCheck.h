#pragma once
#include <filesystem>
#include <map>
#include <set>

#include "engine/objects/Object.h"
#include "engine/writing/TalkCheck.h"
#include "game/characters/ConversationTrigger.h"
#include "game/places/PickUpItem.h"
#include "game/places/Visit.h"

namespace game {

struct PossibleTalk { std::string title, when; };

// Reads what scenes say about themselves as a strict editor does: parts that they name must exist, whoever comes on the
// stage of their talks must be loaded on that day, and what those talks call must be offered there.
class PlaceCheck {
 public:
  // With the folder in which the classes of places stand, since they begin talks and load people, too.
  explicit PlaceCheck(const std::filesystem::path& classes);

  // The objects of one scene or prefab.
  void Read(const engine::Object& objects, const std::string& file);
  // Once all is read: functions that talks call where nobody offers them. `names` has those of characters and classes.
  void ReadCalls(const engine::KnownNames& names) const;
  // Once all is read: places that nobody can leave at some stage of the story.
  void ReadDeadEnds();

  std::vector<engine::StoryCode> code;  // what they ask and order
  std::set<std::string> places;         // the scene files that say something about themselves
  std::set<std::string> functions;      // what they offer to talks

 private:
  using People = std::set<NPCType>;

  // The class of a place, by its scene file; nothing when it has none.
  const std::string& CodeOf(const std::string& file) const;
  const std::string& CodeOfClass(const std::string& name) const;
  void ReadTrigger(const ConversationTrigger& trigger, const std::string& file);
  void ReadFind(const PickUpItemInScene& find, const std::string& file);
  void ReadStages(const std::string& orders);
  void ReadWaysOn(const Visit& visit, const engine::Object& objects, const std::string& file);
  void ReadCode(const Visit& visit, const std::string& file);
  void ReadDays(const Visit& visit, const std::string& file);
  void ReadPairs(const Visit& visit, const std::string& file);
  void ReadSounds(const Visit& visit, const std::string& file);
  void ReadParts(const Visit& visit, const engine::Object& objects, const std::string& file);
  void ReadCast(const engine::Object& objects, const std::string& file);
  void ReadOffers(const Visit& visit, const engine::Object& objects, const std::string& file);
  void ExpectPeople(const PossibleTalk& talk, const std::string& moment, const People& loaded, const std::string& file);

  struct Call {
    std::string file, talk, function;
    auto operator<=>(const Call&) const = default;
  };
  std::set<Call> calls_;                              // of talks that places begin
  std::map<std::string, std::set<std::string>> offers_;  // functions, by the file that offers them
  std::map<std::string, std::set<int>> stages_;       // values that the story's numbers take
  // On which conditions something goes on in a place, by its file and by day.
  std::map<std::string, std::map<std::string, std::vector<std::string>>> hopes_;
  std::map<std::string, std::string> classes_;        // their code, by the name of the place or component
};

}  // namespace game
