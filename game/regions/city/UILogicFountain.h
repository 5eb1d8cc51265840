#pragma once
#include "game/core/PlayerBaseSettings.h"
#include "game/places/TradeScreen.h"

namespace game {

// The wishes of a fountain: coins turn into levels of the five attributes. Each costs more than the one before,
// whichever it is, and there is an end to it.
class UILogicFountain : public TradeScreen {
 public:
  static constexpr int kMostWishes = 50, kHighestAttribute = 35;

 protected:
  std::vector<Ware> Wares() override;
  int Price(int ware, int before) const override;
  std::string Preview(const Chosen& chosen) const override;
  std::vector<TradeBar> Bars(const Chosen& chosen) const override;
  std::string Summary() const override;
  std::string Give(const Chosen& chosen) override;

 private:
  // The player as he would be.
  static PlayerBaseSettings After(const Chosen& chosen);
};

}  // namespace game
