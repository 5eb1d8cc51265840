#pragma once
#include "engine/objects/Component.h"
#include "engine/data/Data.h"
#include "game/core/FSMState.h"
#include "game/core/Singleton.h"
#include "game/online/Ads.h"

namespace game {

// When an advertisement is due: it counts the scenes that the player enters from the island on, asks for one at the
// first and shows it at the fourth, or at whichever the server says.
class AdMobManager : public engine::Component, public MonoSingleton<AdMobManager> {
 public:
  // Another advertiser from now on. Tests bring their own.
  void Use(std::unique_ptr<AdNetwork> network);

  void ShowAds(FSMState state);
  // The server's settings for the whole game have come.
  void GetGobalTitle(const engine::Data& globalTitleData);

  void LoadInterstitialAd();
  void ShowInterStitialAd();
  // Nothing in the game asks for these two kinds yet.
  void LoadRewardedAd();
  void ShowRewardedAd();
  void LoadBannerAd();
  void DestroyBannerAd();

  void OnStart() override;
  template <class V> static void Describe(V& v) {
    OPERATIONS(LoadRewardedAd, ShowRewardedAd, LoadBannerAd, DestroyBannerAd);
  }

 private:
  void Load(AdKind kind, const std::string& unit, std::unique_ptr<Ad>& held);
  void Listen(Ad& ad, AdKind kind);

  std::unique_ptr<AdNetwork> network_ = std::make_unique<NoAds>();
  std::unique_ptr<Ad> interstitialAd, rewardedAd, bannerView;
  int numStateShowInter = 4, numStateShowReward = 0;
  int moveStateCount = 0;  // scenes since the last one was due
};

}  // namespace game
