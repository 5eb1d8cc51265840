#pragma once
#include <map>
#include <string>
#include <string_view>
#include <vector>

#include "engine/data/Data.h"

namespace engine {

enum QuestState { kUnassigned = 1, kActive = 2, kSuccess = 4, kFailure = 8, kAbandoned = 16 };

// Somebody who speaks.
struct Actor {
  std::string name;    // as scripts call him
  std::string figure;  // who is seen while he speaks: himself, unless the data says otherwise
  std::map<std::string, std::string> displayNames;  // by language
};

// Everything the story remembers: variables under dotted names, items and quests with their fields. All of it is saved.
class StoryStore {
 public:
  StoryStore();
  // What was never written reads as false, 0 or an empty text.
  bool Bool(std::string_view name) const;
  int Int(std::string_view name) const;
  double Number(std::string_view name) const;
  std::string Text(std::string_view name) const;
  void Set(const std::string& name, Data value);
  using Fields = std::map<std::string, Data, std::less<>>;
  const Fields& Variables() const { return variables_; }

  // Fields of items and quests ("Number", "Description"); an unknown record or field reads as nothing.
  const Data& ItemField(std::string_view item, std::string_view field) const;
  void SetItemField(const std::string& item, const std::string& field, Data value);
  const Data& QuestField(std::string_view quest, std::string_view field) const;
  void SetQuestField(const std::string& quest, const std::string& field, Data value);
  QuestState GetQuestState(std::string_view quest) const;
  void SetQuestState(const std::string& quest, QuestState state) { SetQuestField(quest, "State", int(state)); }
  // In the order of the data; quests whose state is in the mask.
  std::vector<std::string> Items() const { return itemOrder_; }
  std::vector<std::string> Quests(int mask) const;

  const std::vector<Actor>& Actors() const { return actors_; }
  // Null when nobody is called so.
  const Actor* FindActor(std::string_view name) const;
  // In the current language.
  std::string DisplayName(const std::string& actor) const;

  // Back to the initial content, as a new game begins.
  void Reset();
  // All variables, and of items and quests what has changed: their other fields follow the data of the game that loads.
  Data Save() const;
  void Load(const Data& data);

 private:
  using Records = std::map<std::string, Fields, std::less<>>;
  static void ReadRecords(const std::string& suffix, Records& records, std::vector<std::string>& order);
  static Data Changes(const Records& records, const Records& first);

  Fields variables_, firstVariables_;
  Records items_, quests_, firstItems_, firstQuests_;
  std::vector<std::string> itemOrder_, questOrder_;
  std::vector<Actor> actors_;
};

}  // namespace engine
