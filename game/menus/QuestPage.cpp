#include "game/menus/QuestPage.h"

#include "engine/dialogue/StoryStore.h"
#include "engine/text/Texts.h"
#include "game/core/Store.h"

using namespace engine;

namespace game {
namespace {

const Known<QuestPage> known("QuestPage");

const MissionsSaveData& Log(int entry) { return Store::Instance().Quests().dataArray[size_t(entry)]; }

// The quest with a number, if the player has heard of it.
std::string QuestOf(int entry) {
  for (auto& quest : Use<StoryStore>().Quests(kActive | kSuccess | kFailure | kAbandoned))
    if (Use<StoryStore>().QuestField(quest, "IsSideQuest").Bool() && Store::GetQuestIndex(quest) == entry) return quest;
  return "";
}

}  // namespace

std::vector<bool>& QuestPage::News() const { return Store::Instance().badges.newQuestArrayBool; }

// Rows wait for their quests, but five blank ones alone say nothing.
void QuestPage::Fill() {
  ListPage::Fill();
  bool isEmpty = true;
  for (int entry = 0; entry < Store::QUEST_SIZE; ++entry) isEmpty &= QuestOf(entry).empty();
  nothing->SetActive(isEmpty);
  ShowRows(!isEmpty);
  if (Chosen() < 0) words->text = isEmpty ? "" : Localize("QuestsChoose");
}

void QuestPage::FillRow(BookRow& row, int entry) {
  std::string quest = QuestOf(entry);
  QuestState state = quest.empty() ? kUnassigned : Use<StoryStore>().GetQuestState(quest);
  row.picture->picture = state == kSuccess ? success : state == kFailure ? failure : abandoned;
  row.picture->object->SetActive(state & (kSuccess | kFailure | kAbandoned));
  // Given up before it began: nobody knows what it was called.
  bool isNameless = quest.empty() || (state == kAbandoned && Log(entry).saveData.empty());
  row.text->text = isNameless ? "" : Localize(quest);
}

void QuestPage::ShowEntry(int entry) {
  bool hasLines = entry >= 0 && !Log(entry).saveData.empty();
  glass->SetActive(hasLines);
  title->object->SetActive(hasLines);
  title->text = hasLines ? Localize(QuestOf(entry)) : "";
  words->text = hasLines ? Store::Tell(Log(entry)) : "";
}

void QuestPage::QuestContentPopup() {
  if (Chosen() >= 0 && !Log(Chosen()).saveData.empty()) popup->ShowText(Store::Tell(Log(Chosen())));
}

}  // namespace game
