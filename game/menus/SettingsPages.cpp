#include "game/menus/SettingsPages.h"

#include <algorithm>
#include <optional>

#include "engine/input/Input.h"
#include "game/core/LanguageTextConfig.h"
#include "game/core/Play.h"
#include "game/menus/SettingsManager.h"

using namespace engine;

namespace game {

static const Known<SettingsPages> known("SettingsPages");

// What stands before or behind something in a list; nothing at its ends.
template <class T> static std::optional<T> Neighbour(const std::vector<T>& list, T of, int by) {
  long at = std::find(list.begin(), list.end(), of) - list.begin() + by;
  return at >= 0 && at < long(list.size()) ? std::optional(list[size_t(at)]) : std::nullopt;
}

void SettingsPages::OnCreated() {
  items_ = object->All<SettingsItem>();
  for (auto& item : items_) item->Connect();
  for (auto& tab : tabs) tab.tab->Add(this, [this, title = tab.selectionType] { ShowPanel(title); });
}

void SettingsPages::OnStart() { ShowPanel(TitleType::UI); }

void SettingsPages::ShowPanel(TitleType title) {
  if (title != currentTitle && currentTitle != TitleType::None) Play("clickItem");
  currentTitle = title;
  Input::CancelRebind();
  for (auto& tab : tabs) {
    bool isOpen = tab.selectionType == title;
    tab.panel->SetActive(isOpen);
    tab.tab->object->Get<Image>()->picture = isOpen ? open : closed;
  }
  Choose(SubtitleSelection::None);
  SettingsManager::Instance().ResetResolutionPanel();
}

void SettingsPages::Offer(TitleType title, bool isOffered) {
  for (auto& tab : tabs)
    if (tab.selectionType == title) tab.tab->object->SetActive(isOffered);
  if (!isOffered && currentTitle == title) ShowPanel(TitleType::UI);
}

std::vector<SubtitleSelection> SettingsPages::Lines() const {
  std::vector<SubtitleSelection> lines;
  for (auto& item : items_)
    if (item->object->IsShown()) lines.push_back(item->type);
  return lines;
}

Ref<SettingsItem> SettingsPages::Item(SubtitleSelection type) const {
  auto found = std::find_if(items_.begin(), items_.end(), [type](auto& item) { return item->type == type; });
  return found == items_.end() ? nullptr : *found;
}

void SettingsPages::Choose(SubtitleSelection type) {
  currentSubtitle = type;
  for (auto& item : items_) item->SetChosen(item->type == type);
}

void SettingsPages::Navigate(int by) {
  if (currentSubtitle == SubtitleSelection::None) {
    std::vector<TitleType> titles;
    for (auto& tab : tabs)
      if (tab.tab->object->IsActive()) titles.push_back(tab.selectionType);
    if (auto next = Neighbour(titles, currentTitle, by)) ShowPanel(*next);
  } else if (auto next = Neighbour(Lines(), currentSubtitle, by)) {
    Choose(*next);
  }
}

void SettingsPages::Change(int by) {
  if (currentSubtitle != SubtitleSelection::None) SettingsManager::Instance().Change(currentSubtitle, by);
}

void SettingsPages::EnterPress() {
  if (currentSubtitle != SubtitleSelection::None) return SettingsManager::Instance().Act(currentSubtitle);
  if (auto lines = Lines(); !lines.empty()) Choose(lines.front());
}

bool SettingsPages::Leave() {
  if (currentSubtitle == SubtitleSelection::None) return false;
  Choose(SubtitleSelection::None);
  return true;
}

void SettingsPages::Dress() {
  for (auto& item : items_) item->Dress();
  for (auto& tab : tabs) {
    auto label = tab.tab->object->Get<Label>(Where::Below);
    LanguageTextConfig::Dress(*label, &TextSettings::settingsSubTitleTextSize);
  }
}

}  // namespace game
