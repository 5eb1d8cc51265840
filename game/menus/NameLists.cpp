/*
 * Reads a text file into shuffled lines and shows them in three ways: on climbing panels, in a
 * scrolled list and on the pages of a book. The views ask ReadExcel for a line by its number and
 * get an empty text beyond the end, so labels left over go blank. The file is read at the first
 * request, then read and shuffled anew once the language has changed.
 */
#include "game/menus/NameLists.h"

#include <algorithm>

#include "engine/core/Files.h"
#include "engine/core/Log.h"
#include "engine/core/Random.h"
#include "engine/core/Signals.h"
#include "engine/core/Time.h"
#include "engine/text/Texts.h"
#include "engine/tweens/LookTweens.h"
#include "game/core/Play.h"
#include "game/core/Singleton.h"
#include "game/places/Visit.h"

using namespace engine;

namespace game {
namespace {

const Known<ReadExcel> readExcel("ReadExcel");
const Known<SepcialThanks> specialThanks("SepcialThanks");
const Known<DonatorsList> donators("DonatorsList");
const Known<VictimsList> victims("VictimsList");
const Known<NameListOnBook> nameList("NameListOnBook");

// All other keys put a list away, as they do with whatever somebody looks at closely.
bool LeaveToThePlace(Key key) {
  auto place = First<Visit>();
  return place && place->OnKey(key);
}

// kClimb is the time of one climb and also the wait in OnFrame, which has to last a full climb.
// A_UNIT_TIME is half of it, so two panels follow each other evenly.
constexpr double A_UNIT_TIME = 4, kClimb = 8;
constexpr float kGone = 2500, kHeadingGone = 2640;  // above the window

}  // namespace

std::string ReadExcel::File() const {
  std::string own = textAssetData;
  // The language goes in before the last dot: "thanks.txt" turns into "thanks.zh.txt" for "zh".
  // The name needs a dot, or insert throws.
  own.insert(own.rfind('.'), "." + Texts::Language());
  return Files::Find(own).empty() ? textAssetData : own;
}

// A last line feed gives a last, empty line: a pause in the list.
const std::vector<std::string>& ReadExcel::Lines() {
  // The order holds until the language changes, so a number means the same line from call to call.
  if (language_ == Texts::Language()) return data_;
  language_ = Texts::Language();
  data_.clear();
  std::string text = Files::Read(File());
  // "A\nB\n" gives "A", "B" and "". The piece after the last line feed is stored before the loop
  // ends, so even an empty text gives one line.
  for (size_t from = 0, to = 0; to != std::string::npos; from = to + 1) {
    to = text.find('\n', from);
    data_.push_back(text.substr(from, to == std::string::npos ? to : to - from));
  }
  int count = int(data_.size());
  for (int i = 0; i < count; ++i) std::swap(data_[size_t(i)], data_[size_t(Random::Int(i, count))]);
  return data_;
}

std::string ReadExcel::GetString(int index) { return index < GetLength() ? Lines()[size_t(index)] : ""; }

void SepcialThanks::Prepare() {
  // Both OnCreated and MovePanel come here. A second pass would write the panels again and skip
  // the names of the first.
  if (!loops_.empty()) return;
  for (auto& panel : panels) {
    Write(*panel);
    Sequence loop;
    loop.Append(MoveLocal(&panel->transform, Axis::Y, kGone, kClimb).Ease(Linear));
    loop.Call([this, panel] { Write(*panel); });
    loop.Loops(-1).Keep().Link(object).Pause();
    loops_.push_back(loop);
  }
}

void SepcialThanks::Write(const Object& panel) {
  for (auto& label : panel.All<Label>()) label->text = readExcel->GetString(writeInCounter++);
  // The counter runs on across all panels. With 25 lines and 10 labels to a panel, the third
  // writing takes 20 to 24, leaves five labels blank and ends at 30, which is enough.
  isReadyToEnd = isReadyToEnd || writeInCounter >= readExcel->GetLength();
}

void SepcialThanks::MovePanel() {
  Prepare();
  MoveLocal(&specialThanks->transform, Axis::Y, kHeadingGone, kClimb).Ease(Linear);
  for (size_t i = 0; i < loops_.size(); ++i) {
    auto begin = [this, i] { loops_[i].Restart(); };
    Sequence().Wait(A_UNIT_TIME * double(i)).Call(begin).Link(object);
  }
}

void SepcialThanks::OnFrame() {
  // The time counts from the moment the last line was written, so that those names still get their
  // whole climb.
  if (!isReadyToEnd || isStop || (readyTimer += Time::delta) < kClimb) return;
  isStop = true;
  for (size_t i = 0; i < panels.size(); ++i) {
    // The loop has to go first, or it would pull at the same panel as the last climb.
    loops_[i].Kill();
    MoveLocal(&panels[i]->transform, Axis::Y, kGone, kClimb).Ease(Linear);
  }
  Log::Info("StopLoopSpcialThanks");
}

void SepcialThanks::OnDestroyed() {
  for (auto& loop : loops_) loop.Kill();
}

void DonatorsList::OnStart() {
  Scroll->fill = [this](int row, Object& object) {
    object.Get<Label>(Where::Below)->text = readExcel->GetString(list_[size_t(row)]);
  };
  Scroll->height = [this](int) { return height; };
  Scroll->pull = [this](ScrollList::Direction where) { Pull(where); };
  for (int i = 0; i < readExcel->GetLength(); ++i) list_.push_back(i);
  Scroll->Init(int(list_.size()));
  KeyboardScreens::Add(this, &DonatorsList::IsUp, &DonatorsList::OnKey);
  Subscribe<LanguageChange>(this, &DonatorsList::OnLanguage);
}

bool DonatorsList::OnKey(Key key) {
  if (key != Key::Up && key != Key::Down) return LeaveToThePlace(key);
  // Three rows as a share of the whole list: with 60 rows a key moves it by 0.05.
  float step = 3 / float(list_.size());
  Scroll->SetPlace(std::clamp(Scroll->Place() + (key == Key::Up ? step : -step), 0.f, 1.f));
  return true;
}

void DonatorsList::Pull(ScrollList::Direction where) {
  int size = int(list_.size());
  for (int i = 0; i < PullCount; ++i) {
    // Looked up anew for each row, since an insertion can make the old iterator invalid. 20 rows
    // get the numbers 20 to 26, in falling order when they go on top.
    auto place = where == ScrollList::Top ? list_.begin() : list_.end();
    list_.insert(place, size + i);
  }
  Scroll->Grow(int(list_.size()), PullCount, where);
}

void NameListOnBook::OnStart() {
  // The number of the last page, not a count: 25 lines on 10 labels give 2, for pages 0 to 2.
  // Without labels there is nothing to divide by.
  totalPage = textArray.empty() ? 0 : readExcel->GetLength() / int(textArray.size());
  Show();
  KeyboardScreens::Add(this, &NameListOnBook::IsUp, &NameListOnBook::OnKey);
  Subscribe<LanguageChange>(this, &NameListOnBook::OnLanguage);
}

bool NameListOnBook::OnKey(Key key) {
  if (key != Key::Left && key != Key::Right) return LeaveToThePlace(key);
  Turn(key == Key::Right ? 1 : -1);
  return true;
}

void NameListOnBook::Turn(int by) {
  if (currentPage + by < 0 || currentPage + by > totalPage) return;
  Play("menuTab");
  currentPage += by;
  Show();
}

void NameListOnBook::Show() {
  int first = currentPage * int(textArray.size());
  for (size_t i = 0; i < textArray.size(); ++i) textArray[i]->text = readExcel->GetString(first + int(i));
}

}  // namespace game
