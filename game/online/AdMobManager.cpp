/*
 * Ads are loaded ahead, held one per kind, and shown when they are ready. State changes of the FSM
 * drive the interstitial: a counter of moves loads one early and shows it at a number the server
 * may set. Load is the common path for all three kinds; its callback stores the ad, and Listen
 * ties the ad's events to the log. A network must be in place before OnStart, which initializes
 * it.
 */
#include "game/online/AdMobManager.h"

#include <charconv>

#include "engine/core/Log.h"
#include "game/core/Config.h"
#include "game/core/FSM.h"
#include "game/online/GlobalStatistics.h"
#include "game/online/OnlineConfig.h"

using namespace engine;

namespace game {
namespace {

const Known<AdMobManager> known("AdMobManager");

// How the log calls each kind, and what it says when one has come or hasn't.
struct Words { const char *name, *loaded, *failed; };
// The AdKind value is the index here, so the rows must keep the order of that enum.
constexpr Words kWords[] = {
    {"Interstitial ad", "Interstitial ad loaded !!", "Interstitial ad failed to load "},
    {"Rewarded ad", "Rewarded ad loaded !!", "Rewarded failed to load "},
    {"Banner view", "Banner view loaded an ad", "Banner view failed to load an ad with error : "},
};

// Leaves `number` as it is when the value is no whole number, or too large.
void ReadNumber(const Data& value, int& number) {
  constexpr std::numeric_limits<int> kLimits;
  Reading answer("the server's answer");
  if (value.IsNumber()) number = int(WholeNumberIn(value, kLimits.min(), kLimits.max(), answer).value_or(number));
  const std::string& text = value.Text();
  int read = 0;
  // Text counts too, but must be a number to its very end: "12" is taken, while "12x" stops at the
  // x and changes nothing.
  auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), read);
  if (error == std::errc() && end == text.data() + text.size()) number = read;
}

}  // namespace

void AdMobManager::OnStart() {
  network_->Initialize([] { Log::Info("Ads Initialized !!"); });
  FSM::Instance().StateIn.Subscribe(this, &AdMobManager::ShowAds);
  // Without statistics the two numbers keep the values they have.
  if (auto statistics = First<GlobalStatistics>())
    statistics->updateGlobalTitleAction.Subscribe(this, &AdMobManager::GetGobalTitle);
}

void AdMobManager::Use(std::unique_ptr<AdNetwork> network) {
  // The ads go before the network they came from.
  for (auto* held : {&interstitialAd, &rewardedAd, &bannerView}) held->reset();
  network_ = std::move(network);
}

void AdMobManager::GetGobalTitle(const Data& globalTitleData) {
  ReadNumber(globalTitleData["numStateShowInter"], numStateShowInter);
  ReadNumber(globalTitleData["numStateShowReward"], numStateShowReward);
}

void AdMobManager::ShowAds(FSMState state) {
  // With numStateShowInter at 3, the first move loads, the second just counts, and the third shows
  // and sets the count back to 0, whether an ad was ready or not.
  if (state >= FSMState::Island_Sail && state < FSMState::DebugScene) ++moveStateCount;
  if (moveStateCount == 1) LoadInterstitialAd();
  if (moveStateCount != numStateShowInter) return;
  ShowInterStitialAd();
  moveStateCount = 0;
}

void AdMobManager::LoadInterstitialAd() { Load(AdKind::Interstitial, Config<OnlineConfig>().interID, interstitialAd); }
void AdMobManager::LoadRewardedAd() { Load(AdKind::Rewarded, Config<OnlineConfig>().rewardedId, rewardedAd); }

void AdMobManager::LoadBannerAd() {
  DestroyBannerAd();
  Log::Info("Loading banner ad!!");
  Load(AdKind::Banner, Config<OnlineConfig>().bannerID, bannerView);
}

void AdMobManager::DestroyBannerAd() {
  if (!bannerView) return;
  Log::Info("Destroying banner Ad");
  bannerView = nullptr;
}

void AdMobManager::ShowInterStitialAd() {
  if (interstitialAd && interstitialAd->CanShow()) interstitialAd->Show();
  else Log::Info("Intersititial ad not ready");
}

void AdMobManager::ShowRewardedAd() {
  if (rewardedAd && rewardedAd->CanShow()) rewardedAd->Show([] { Log::Info("Give reward to player !!"); });
  else Log::Info("Rewarded ad not ready");
}

void AdMobManager::Load(AdKind kind, const std::string& unit, std::unique_ptr<Ad>& held) {
  // The old ad is given up before the answer is in, so after a failure there is none to show.
  held = nullptr;
  auto loaded = [self = Ref(this), kind, &held](std::unique_ptr<Ad> ad, const std::string& error) {
    const Words& words = kWords[int(kind)];
    // What held refers to is a member of the manager, so it may be touched only while the manager
    // still exists.
    if (!self) return;
    if (!ad || !error.empty()) return Log::Info(words.failed, error);
    Log::Info(words.loaded);
    // This comes before the move: afterwards ad is null.
    self->Listen(*ad, kind);
    held = std::move(ad);
  };
  network_->Load(kind, unit, Config<OnlineConfig>().keyword, loaded);
}

void AdMobManager::Listen(Ad& ad, AdKind kind) {
  const std::string name = kWords[int(kind)].name;
  auto tell = [this, name](Event<>& event, const char* what) {
    // The text is copied into the handler, because name is gone by the time an event arrives.
    event.Subscribe(this, std::function<void()>([text = name + what] { Log::Info(text); }));
  };
  tell(ad.impressionRecorded, " recorded an impression.");
  tell(ad.clicked, " was clicked.");
  tell(ad.opened, " full screen content opened.");
  tell(ad.closed, " full screen content closed.");
  ad.paid.Subscribe(this, std::function<void(const Ad::Paid&)>([name](const Ad::Paid& paid) {
    Log::Info(name, " paid ", paid.value, " ", paid.currency, ".");
  }));
  ad.failed.Subscribe(this, std::function<void(const std::string&)>([name](const std::string& error) {
    Log::Info(name, " failed to open full screen content with error : ", error);
  }));
}

}  // namespace game
