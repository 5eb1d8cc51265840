#include "game/menus/JournalPage.h"

#include <algorithm>

#include "engine/canvas/Layout.h"
#include "engine/dialogue/StoryStore.h"
#include "engine/text/Texts.h"
#include "game/core/LanguageTextConfig.h"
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
  for (size_t i = 0; i < lines.size(); ++i) {
    lines[i]->text = i < known.size() ? Localize(known[i]) : "";
    LanguageTextConfig::Dress(*lines[i], &TextSettings::journalTextSize);
  }
  nothing->SetActive(known.empty());
  glass->SetActive(!known.empty());
  if (!IsNew(leaf)) return;
  Store::Instance().badges.newJournalArrayBool[size_t(leaf)] = false;
  looked();
}

// How high a line is one knows only when its letters are there, in the player's language. They are as large as both
// pages allow.
void JournalPage::OnFrame() {
  constexpr float kBelowTheTitle = 612, kWholePage = 700, kSmallest = 22, kLeast = 14;
  auto isFull = [&] {
    return Room(0, kLeft, kBelowTheTitle) < kLeast || Room(kLeft, lines.size(), kWholePage) < kLeast;
  };
  while (lines[0]->style.size > kSmallest && isFull())
    for (auto& line : lines) line->style.size -= 1;
  Space(0, kLeft, kBelowTheTitle);
  Space(kLeft, lines.size(), kWholePage);
}

// What a page has left for each space between its lines.
float JournalPage::Room(size_t from, size_t to, float page) const {
  int gaps = -1;
  for (size_t i = from; i < to && !lines[i]->text.empty(); ++i) {
    page -= lines[i]->Block().Size().y;
    ++gaps;
  }
  return page / float(std::max(gaps, 1));
}

// Between the lines of a page lies the same space everywhere: less when the page is full.
void JournalPage::Space(size_t from, size_t to, float page) {
  constexpr float kMost = 26;
  float space = std::min(Room(from, to, page), kMost);
  for (size_t i = from + 1; i < to; ++i) {
    float above = lines[i - 1]->object->Get<Layout>()->position.y;
    lines[i]->object->Get<Layout>()->position.y = above - lines[i - 1]->Block().Size().y - space;
  }
}

void JournalPage::Step(int by) {
  if (int to = leaf_ + by; to >= 0 && to < Leaves()) Turn(to);
}

bool JournalPage::IsNew(int leaf) const { return Store::Instance().badges.newJournalArrayBool[size_t(leaf)]; }

void JournalPage::JournalContentPopup() {
  if (!Lines(leaf_).empty()) popup->ShowText(Store::Tell(Store::Instance().Journal().dataArray[size_t(leaf_)]));
}

}  // namespace game
