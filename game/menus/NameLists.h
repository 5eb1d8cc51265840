#pragma once
#include <string>
#include <vector>

#include "engine/animation/Animator.h"
#include "engine/canvas/Label.h"
#include "engine/canvas/ScrollList.h"
#include "engine/objects/References.h"
#include "engine/tweens/Sequence.h"
#include "game/core/KeyboardScreens.h"
#include "game/core/LanguageTextConfig.h"

namespace game {

// The lines of a text file in an order of its own each time. Beside thanks.txt may lie thanks.zh.txt, for those who
// play in that language.
class ReadExcel : public engine::Component {
 public:
  std::string textAssetData;  // "menus/names/thanks.txt"

  int GetLength() { return int(Lines().size()); }
  // Empty beyond the last line.
  std::string GetString(int index);

  template <class V> static void Describe(V& v) { FIELDS(textAssetData); }

 private:
  std::string File() const;
  const std::vector<std::string>& Lines();
  std::vector<std::string> data_;
  std::string language_;  // in which they were read
};

// The last roll of the ending: two panels of names climb in turn until everybody has been thanked.
class SepcialThanks : public engine::Component {
 public:
  void OnCreated() override { Prepare(); }
  void OnFrame() override;
  void OnDestroyed() override;
  // Starts the roll.
  void MovePanel();

  template <class V> static void Describe(V& v) {
    FIELDS(specialThanks, panels, readExcel);
    OPERATIONS(MovePanel);
  }

 private:
  void Prepare();
  void Write(const engine::Object& panel);
  engine::Ref<engine::Object> specialThanks;       // the heading
  std::vector<engine::Ref<engine::Object>> panels;  // two
  engine::Ref<ReadExcel> readExcel;
  std::vector<engine::Sequence> loops_;
  int writeInCounter = 0;
  bool isReadyToEnd = false, isStop = false;
  double readyTimer = 0;
};

// A long list that goes on for as long as somebody pulls it. Donators have a quill that can be made to write.
class DonatorsList : public engine::Component {
 public:
  float height = 60;  // of a row
  void OnStart() override;
  void MoveQuill() { if (animator) animator->SetTrigger("MoveQuill"); }
  bool IsUp() const { return IsRunning(); }
  bool OnKey(Key key);

  template <class V> static void Describe(V& v) {
    v.Field("scroll", &DonatorsList::Scroll);
    FIELDS(readExcel, height, animator);
    OPERATIONS(MoveQuill);
  }

 private:
  static constexpr int PullCount = 7;  // rows added at a pull
  void OnLanguage(const LanguageChange&) { Scroll->Refill(); }
  void Pull(engine::ScrollList::Direction where);
  engine::Ref<engine::ScrollList> Scroll;
  engine::Ref<ReadExcel> readExcel;
  engine::Ref<engine::Animator> animator;
  std::vector<int> list_;  // which line stands in which row
};
// The same for those who didn't make it; they have no quill.
class VictimsList : public DonatorsList {};

// Names in a book that is paged through.
class NameListOnBook : public engine::Component {
 public:
  void OnStart() override;
  void NextPage() { Turn(1); }
  void PrePage() { Turn(-1); }
  bool IsUp() const { return IsRunning(); }
  bool OnKey(Key key);

  template <class V> static void Describe(V& v) {
    FIELDS(readExcel);
    v.Field("labels", &NameListOnBook::textArray);
    OPERATIONS(NextPage, PrePage);
  }

 private:
  void OnLanguage(const LanguageChange&) { Show(); }
  void Turn(int by);
  void Show();
  engine::Ref<ReadExcel> readExcel;
  std::vector<engine::Ref<engine::Label>> textArray;
  int currentPage = 0, totalPage = 0;
};

}  // namespace game
