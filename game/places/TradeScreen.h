#pragma once
#include <string>
#include <vector>

#include "engine/canvas/Button.h"
#include "engine/canvas/Label.h"
#include "engine/objects/References.h"
#include "game/core/KeyboardScreens.h"
#include "game/core/LanguageTextConfig.h"

namespace game {

// Something that can be had for coins, as it stands before the player chooses. All words are in his language.
struct Ware {
  std::string name, about;  // what it is called, and what one should know before paying
  engine::Picture picture;
  int has = 0, most = 1;    // how many the player has (or its level), and how many he may have
};

// A bar that trading moves, from 0 to 1: as it is, and as it will be once what is chosen is paid. Whoever touches it
// reads what it stands for.
struct TradeBar {
  std::string name, about;
  float now = 0, then = 0;
};

// A ware's line on the screen.
class TradeRow : public engine::Component {
 public:
  engine::Ref<engine::Label> nameText, price, number;
  engine::Ref<engine::Image> picture;
  engine::Ref<engine::Button> less, more;
  engine::Ref<engine::Object> chosen, coin;

  template <class V> static void Describe(V& v) { FIELDS(nameText, price, number, picture, less, more, chosen, coin); }
};

// A bar's line: the later length lies behind the present one.
class TradeBarRow : public engine::Component {
 public:
  engine::Ref<engine::Label> nameText;
  engine::Ref<engine::Button> button;
  engine::Ref<engine::Image> now, then;

  template <class V> static void Describe(V& v) { FIELDS(nameText, button, now, then); }
};

// A screen of a place on which coins turn into levels, as at a fountain; goods are sold in talks. It says what things
// cost and what will be left; nothing counts before the player agrees, and then it says what has changed. Pointer, keys
// and pad work by themselves, and so do language, halting the scene, and making way for talks and fights.
//
//   local trade = include "places/trade.lua"
//   objects = { trade("Wishes", "MakeAWish", "UILogicFountain") }
//   dress = { fountain = { Tap = call("Wishes", "UILogicFountain.Open") } }
//
// A class that is derived from this one answers what there is, what it costs, what it would change, and what happens
// when it is paid.
class TradeScreen : public engine::Component {
 public:
  void Open();
  // Closes it; what was chosen and not paid is forgotten.
  void Exit();
  bool IsOpen() const { return sheet->IsActive(); }
  // Looks at a ware; takes one more of it, or puts one back. Nothing is paid yet.
  void Choose(int ware);
  void Take(int ware);
  void PutBack(int ware);
  void Accept();
  void Reset();

  void OnCreated() override;

  template <class V> static void Describe(V& v) {
    FIELDS(sheet, rows, bars, picture, nameText, words, purse, accept, reset, close);
    OPERATIONS(Open, Exit, Accept, Reset);
  }

 protected:
  using Chosen = std::vector<int>;  // how many of each ware
  // What there is, asked on opening and after each payment.
  virtual std::vector<Ware> Wares() = 0;
  // What one more costs when `before` things are chosen already; below 0 when there is no more to be had.
  virtual int Price(int ware, int before) const = 0;
  // What paying would change, to be read before; empty when the ware's own words say it all.
  virtual std::string Preview(const Chosen&) const { return ""; }
  virtual std::vector<TradeBar> Bars(const Chosen&) const { return {}; }
  // All that the bars stand for, to be read after putting everything back.
  virtual std::string Summary() const { return ""; }
  // The coins are paid: gives the player what he chose, and answers what is to be said about it.
  virtual std::string Give(const Chosen& chosen) = 0;

 private:
  void Explain(int bar);
  void Say(const std::string& heading, const std::string& text);
  bool OnKey(Key key);
  void TakeOrPay();
  void OnTalk() { Exit(); }
  void OnBattle(bool isBattle);
  void OnLanguage(const LanguageChange&);
  void Load();
  void Fill();
  void FillRow(int ware);
  void FillBars();
  bool MayTake(int ware) const;
  int CoinsLeft() const;
  Chosen Counts() const;

  engine::Ref<engine::Object> sheet;
  std::vector<engine::Ref<TradeRow>> rows;
  std::vector<engine::Ref<TradeBarRow>> bars;
  engine::Ref<engine::Image> picture;
  engine::Ref<engine::Label> nameText, words, purse;
  engine::Ref<engine::Button> accept, reset, close;

  std::vector<Ware> wares_;
  std::vector<int> basket_;  // what is chosen, in that order
  int looksAt_ = 0, coins_ = 0;
  std::string said_;         // about a payment or a bar, until the player looks at something else
  std::string heading_;      // over it; else that of the ware
};

}  // namespace game
