#pragma once
#include <map>
#include <string>
#include <vector>

#include "engine/data/Data.h"

namespace engine {

enum QuestState { kUnassigned = 1, kActive = 2, kSuccess = 4, kFailure = 8, kAbandoned = 16 };

// Somebody who speaks.
struct Actor {
  int id = 0;
  std::string name;  // as scripts call him
  std::map<std::string, std::string> displayNames;  // by language
};

// Everything the story remembers: variables under dotted names, items and quests with their fields. All of it is saved.
class StoryStore {
 public:
  StoryStore();
  // What was never written reads as false, 0 or an empty text.
  bool Bool(const std::string& name) const;
  int Int(const std::string& name) const;
  double Number(const std::string& name) const;
  std::string Text(const std::string& name) const;
  void Set(const std::string& name, Data value);
  const std::map<std::string, Data>& Variables() const { return variables_; }

  // Fields of items and quests ("Number", "Description"); an unknown record or field reads as nothing.
  const Data& ItemField(const std::string& item, const std::string& field) const;
  void SetItemField(const std::string& item, const std::string& field, Data value);
  const Data& QuestField(const std::string& quest, const std::string& field) const;
  void SetQuestField(const std::string& quest, const std::string& field, Data value);
  QuestState GetQuestState(const std::string& quest) const;
  void SetQuestState(const std::string& quest, QuestState state) { SetQuestField(quest, "State", int(state)); }
  // In the order of the data; quests whose state is in the mask.
  std::vector<std::string> Items() const { return itemOrder_; }
  std::vector<std::string> Quests(int mask) const;

  const std::vector<Actor>& Actors() const { return actors_; }
  // Null when nobody is called so.
  const Actor* FindActor(const std::string& name) const;
  // In the current language.
  std::string DisplayName(const std::string& actor) const;

  // Back to the initial content, as a new game begins.
  void Reset();
  Data Save() const;
  void Load(const Data& data);

 private:
  using Records = std::map<std::string, std::map<std::string, Data>>;
  static void ReadRecords(const std::string& suffix, Records& records, std::vector<std::string>& order);

  std::map<std::string, Data> variables_, firstVariables_;
  Records items_, quests_, firstItems_, firstQuests_;
  std::vector<std::string> itemOrder_, questOrder_;
  std::vector<Actor> actors_;
};

}  // namespace engine
