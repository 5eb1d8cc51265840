#include "game/menus/JournalPage.h"

#include "engine/dialogue/StoryStore.h"
#include "engine/text/Texts.h"
#include "game/core/Store.h"

using namespace engine;

namespace game {

static const Known<JournalPage> known("JournalPage");

static const std::vector<std::string>& Lines(int chapter) {
  return Store::Instance().Journal().dataArray[size_t(chapter)].saveData;
}

void JournalPage::Turn(int leaf) {
  leaf_ = leaf;
  std::string name = Store::GetJournalTitle(leaf);
  title->text = Use<StoryStore>().GetQuestState(name) == kUnassigned ? Localize("Journal") : Localize(name);
  auto& known = Lines(leaf);
  for (size_t i = 0; i < lines.size(); ++i) lines[i]->text = i < known.size() ? Localize(known[i]) : "";
  nothing->SetActive(known.empty());
  glass->SetActive(!known.empty());
  if (!IsNew(leaf)) return;
  Store::Instance().badges.newJournalArrayBool[size_t(leaf)] = false;
  looked();
}

void JournalPage::Step(int by) {
  if (int to = leaf_ + by; to >= 0 && to < kLeaves) Turn(to);
}

bool JournalPage::IsNew(int leaf) const { return Store::Instance().badges.newJournalArrayBool[size_t(leaf)]; }

void JournalPage::JournalContentPopup() {
  if (!Lines(leaf_).empty()) popup->ShowText(Store::Tell(Store::Instance().Journal().dataArray[size_t(leaf_)]));
}

}  // namespace game
