/*
 * Shows the side quests with their outcome and their log. Fill sorts them by number into quests_,
 * FillRow gives a row its stamp and name, and ShowEntry and the popup tell the log of one. The
 * same number leads into quests_ and into the saved log, so the two must stay in step.
 */
#include "game/menus/QuestPage.h"

#include "engine/dialogue/StoryStore.h"
#include "engine/text/Texts.h"
#include "game/core/Store.h"

using namespace engine;

namespace game {
namespace {

const Known<QuestPage> known("QuestPage");

const MissionsSaveData& Log(int entry) { return Store::Instance().Quests().dataArray[size_t(entry)]; }

}  // namespace

std::vector<bool>& QuestPage::News() const { return Store::Instance().badges.newQuestArrayBool; }

void QuestPage::Fill() {
  auto& story = Use<StoryStore>();
  // Numbers without a quest keep an empty name, which FillRow takes for a blank row.
  quests_.assign(Store::QUEST_SIZE, "");
  bool isEmpty = true;
  for (auto& quest : story.Quests(kActive | kSuccess | kFailure | kAbandoned)) {
    int entry = Store::GetQuestIndex(quest);
    if (!story.QuestField(quest, "IsSideQuest").Bool() || entry >= Store::QUEST_SIZE) continue;
    quests_[size_t(entry)] = quest;
    isEmpty = false;
  }
  // Comes after the sorting, because FillRow reads quests_.
  ListPage::Fill();
  // Rows wait for their quests, but five blank ones alone say nothing.
  nothing->SetActive(isEmpty);
  ShowRows(!isEmpty);
  // With an entry chosen, the words belong to its log and are left alone.
  if (Chosen() < 0) words->text = isEmpty ? "" : Localize("QuestsChoose");
}

void QuestPage::FillRow(BookRow& row, int entry) {
  const std::string& quest = quests_[size_t(entry)];
  QuestState state = quest.empty() ? kUnassigned : Use<StoryStore>().GetQuestState(quest);
  // Any other state gets the abandoned stamp too, but the next line hides it unless the quest is
  // over.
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
  title->text = hasLines ? Localize(quests_[size_t(entry)]) : "";
  words->text = hasLines ? Store::Tell(Log(entry)) : "";
}

void QuestPage::QuestContentPopup() {
  if (Chosen() >= 0 && !Log(Chosen()).saveData.empty()) popup->ShowText(Store::Tell(Log(Chosen())));
}

}  // namespace game
