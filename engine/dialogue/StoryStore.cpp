#include "engine/dialogue/StoryStore.h"

#include <algorithm>
#include <cmath>

#include "engine/core/Files.h"
#include "engine/data/LuaData.h"
#include "engine/text/Numbers.h"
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
      std::string name = row["name"].Text(), figure = row["figure"].Text();
      Actor actor{name, figure.empty() ? name : figure, {}};
      for (auto& language : Texts::Languages())
        if (row[language.code].IsText()) actor.displayNames[language.code] = row[language.code].Text();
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

static const Data& Find(const StoryStore::Fields& fields, std::string_view name) {
  auto found = fields.find(name);
  return found == fields.end() ? kNothing : found->second;
}

bool StoryStore::Bool(std::string_view name) const {
  const Data& value = Find(variables_, name);
  return value.IsNumber() ? value.Number() != 0 : value.Bool();
}
double StoryStore::Number(std::string_view name) const {
  const Data& value = Find(variables_, name);
  return value.IsBool() ? value.Bool() : value.Number();
}
int StoryStore::Int(std::string_view name) const { return int(std::clamp(std::trunc(Number(name)), -2e9, 2e9)); }
std::string StoryStore::Text(std::string_view name) const {
  const Data& value = Find(variables_, name);
  return value.IsNumber() ? PlainNumber(value.Number()) : value.Text();
}
void StoryStore::Set(const std::string& name, Data value) { variables_[name] = std::move(value); }

const Data& StoryStore::ItemField(std::string_view item, std::string_view field) const {
  auto found = items_.find(item);
  return found == items_.end() ? kNothing : Find(found->second, field);
}
const Data& StoryStore::QuestField(std::string_view quest, std::string_view field) const {
  auto found = quests_.find(quest);
  return found == quests_.end() ? kNothing : Find(found->second, field);
}
void StoryStore::SetItemField(const std::string& item, const std::string& field, Data value) {
  items_[item][field] = std::move(value);
}
void StoryStore::SetQuestField(const std::string& quest, const std::string& field, Data value) {
  quests_[quest][field] = std::move(value);
}

QuestState StoryStore::GetQuestState(std::string_view quest) const {
  return QuestState(int(QuestField(quest, "State").Number(kUnassigned)));
}

std::vector<std::string> StoryStore::Quests(int mask) const {
  std::vector<std::string> found;
  for (auto& quest : questOrder_)
    if (GetQuestState(quest) & mask) found.push_back(quest);
  return found;
}

const Actor* StoryStore::FindActor(std::string_view name) const {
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

static bool IsSame(const Data& a, const Data& b) {
  return a.IsBool() == b.IsBool() && a.IsNumber() == b.IsNumber() && a.Bool() == b.Bool() && a.Number() == b.Number() &&
         a.Text() == b.Text();
}

Data StoryStore::Changes(const Records& records, const Records& first) {
  Data table = Data::Table();
  for (auto& [name, fields] : records) {
    auto before = first.find(name);
    Data changed = Data::Table();
    for (auto& [field, value] : fields)
      if (before == first.end() || !IsSame(value, Find(before->second, field))) changed.Set(field, value);
    if (!changed.Named().empty()) table.Set(name, changed);
  }
  return table;
}

Data StoryStore::Save() const {
  Data data = Data::Table(), variables = Data::Table();
  for (auto& [name, value] : variables_) variables.Set(name, value);
  data.Set("variables", variables);
  data.Set("items", Changes(items_, firstItems_));
  data.Set("quests", Changes(quests_, firstQuests_));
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
