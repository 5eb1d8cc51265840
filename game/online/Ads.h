#pragma once
#include <functional>
#include <memory>
#include <string>

#include "engine/core/Event.h"

namespace game {

// One advertisement, as an advertiser hands it over.
class Ad {
 public:
  struct Paid { double value; std::string currency; };
  engine::Event<const Paid&> paid;
  engine::Event<> impressionRecorded, clicked, opened, closed;
  engine::Event<const std::string&> failed;

  virtual ~Ad() = default;
  virtual bool CanShow() const = 0;
  // Over the whole screen; `rewarded` is called when the player has earned something by looking.
  virtual void Show(std::function<void()> rewarded = {}) = 0;
};

enum class AdKind { Interstitial, Rewarded, Banner };

// Who has advertisements to give. The game is shipped with `NoAds`; another one derives from this.
class AdNetwork {
 public:
  // What came, or nothing and the reason.
  using Loaded = std::function<void(std::unique_ptr<Ad> ad, const std::string& error)>;

  virtual ~AdNetwork() = default;
  virtual void Initialize(std::function<void()> done) = 0;
  virtual void Load(AdKind kind, const std::string& unit, const std::string& keyword, Loaded loaded) = 0;
};

// Nobody advertises here.
class NoAds : public AdNetwork {
 public:
  void Initialize(std::function<void()> done) override { done(); }
  void Load(AdKind, const std::string&, const std::string&, Loaded loaded) override {
    loaded(nullptr, "there are none");
  }
};

}  // namespace game
