#include "engine/dialogue/StoryStore.h"

#include <algorithm>
#include <cmath>

#include "engine/core/Files.h"
#include "engine/data/LuaData.h"
#include "engine/text/Texts.h"

namespace engine {

static const Data kNothing;

// story.lua holds the variables of a new game; items.lua, quests.lua and actors.lua are lists of records with a `name`.
StoryStore::StoryStore() {
  for (auto& file : Files::Ending("story.lua")) {
    Data variables = LoadLua(file);
    for (auto& [name, value] : variables.Named()) firstVariables_[name] = value;
  }
  ReadRecords("items.lua", firstItems_, itemOrder_);
  ReadRecords("quests.lua", firstQuests_, questOrder_);
  for (auto& file : Files::Ending("actors.lua")) {
    Data rows = LoadLua(file);
    for (auto& row : rows.Items()) {
      Actor actor{int(row["id"].Number()), row["name"].Text(), {}};
      for (auto& language : Texts::Languages())
        if (row[language].IsText()) actor.displayNames[language] = row[language].Text();
      actors_.push_back(std::move(actor));
    }
  }
  Reset();
}

void StoryStore::ReadRecords(const std::string& suffix, Records& records, std::vector<std::string>& order) {
  for (auto& file : Files::Ending(suffix)) {
    Data rows = LoadLua(file);
    for (auto& row : rows.Items()) {
      order.push_back(row["name"].Text());
      for (auto& [field, value] : row.Named()) records[order.back()][field] = value;
    }
  }
}

static const Data& Find(const std::map<std::string, Data>& fields, const std::string& name) {
  auto found = fields.find(name);
  return found == fields.end() ? kNothing : found->second;
}

bool StoryStore::Bool(const std::string& name) const {
  const Data& value = Find(variables_, name);
  return value.IsNumber() ? value.Number() != 0 : value.Bool();
}
double StoryStore::Number(const std::string& name) const {
  const Data& value = Find(variables_, name);
  return value.IsBool() ? value.Bool() : value.Number();
}
int StoryStore::Int(const std::string& name) const { return int(std::clamp(std::trunc(Number(name)), -2e9, 2e9)); }
std::string StoryStore::Text(const std::string& name) const { return Find(variables_, name).Text(); }
void StoryStore::Set(const std::string& name, Data value) { variables_[name] = std::move(value); }

const Data& StoryStore::ItemField(const std::string& item, const std::string& field) const {
  auto found = items_.find(item);
  return found == items_.end() ? kNothing : Find(found->second, field);
}
const Data& StoryStore::QuestField(const std::string& quest, const std::string& field) const {
  auto found = quests_.find(quest);
  return found == quests_.end() ? kNothing : Find(found->second, field);
}
void StoryStore::SetItemField(const std::string& item, const std::string& field, Data value) { items_[item][field] = std::move(value); }
void StoryStore::SetQuestField(const std::string& quest, const std::string& field, Data value) { quests_[quest][field] = std::move(value); }

QuestState StoryStore::GetQuestState(const std::string& quest) const { return QuestState(int(QuestField(quest, "State").Number(kUnassigned))); }

std::vector<std::string> StoryStore::Quests(int mask) const {
  std::vector<std::string> found;
  for (auto& quest : questOrder_)
    if (GetQuestState(quest) & mask) found.push_back(quest);
  return found;
}

const Actor* StoryStore::FindActor(const std::string& name) const {
  auto found = std::find_if(actors_.begin(), actors_.end(), [&](auto& actor) { return actor.name == name; });
  return found == actors_.end() ? nullptr : &*found;
}

std::string StoryStore::DisplayName(const std::string& name) const {
  const Actor* actor = FindActor(name);
  if (!actor) return name;
  for (auto& language : {Texts::Language(), std::string("en")})
    if (auto found = actor->displayNames.find(language); found != actor->displayNames.end()) return found->second;
  return name;
}

void StoryStore::Reset() { variables_ = firstVariables_, items_ = firstItems_, quests_ = firstQuests_; }

template <class Map> static Data ToData(const Map& map) {
  Data table = Data::Table();
  for (auto& [name, value] : map)
    if constexpr (std::is_same_v<std::decay_t<decltype(value)>, Data>) table.Set(name, value);
    else table.Set(name, ToData(value));
  return table;
}

Data StoryStore::Save() const {
  Data data = Data::Table();
  data.Set("variables", ToData(variables_));
  data.Set("items", ToData(items_));
  data.Set("quests", ToData(quests_));
  return data;
}

// What an older game didn't know yet keeps its first value.
void StoryStore::Load(const Data& data) {
  Reset();
  for (auto& [name, value] : data["variables"].Named()) variables_[name] = value;
  for (auto& [name, fields] : data["items"].Named())
    for (auto& [field, value] : fields.Named()) items_[name][field] = value;
  for (auto& [name, fields] : data["quests"].Named())
    for (auto& [field, value] : fields.Named()) quests_[name][field] = value;
}

}  // namespace engine
