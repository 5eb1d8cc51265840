#pragma once
#include <functional>
#include <map>
#include <set>
#include <string>
#include <vector>

#include "engine/data/NameIn.h"
#include "engine/data/Several.h"
#include "engine/dialogue/Dialogue.h"
#include "engine/objects/Component.h"
#include "game/combat/BattleManager.h"
#include "game/core/AudioManager.h"
#include "game/core/FSMState.h"
#include "game/core/KeyboardScreens.h"
#include "game/core/NPCType.h"
#include "game/places/Moment.h"
#include "game/screen/UILogicLocation.h"
#include "game/screen/UILogicMovement.h"

// What a place is like on each day, as data. Everywhere `on` names days and nights ("D1 N3"; none: always), as they
// were on entering, and `when` is a condition as in conversations, read at that moment. Orders may take their time: see
// Moment.h.
namespace game {

using TalkTitle = engine::NameIn<&engine::Dialogue::Exists>;

// One thing that is so on entering. Rules are followed in their order, each with what the story is by then.
struct VisitRule {
  std::string on, when;
  std::vector<NPCType> load;  // who is needed besides the cast
  std::string show, hide;     // parts of the scene, by their names
  bool follows = false;       // looked at again after each talk: what it shows is there as long as it holds
  std::string run;            // orders, as conversations give them: "Set('TheMainStory.TheSaintEnd', 4)"
  float wait = 1.2f;          // seconds before the talk: first one sees where one is. 0 for a talk that sets the stage
  TalkTitle talk;
  template <class V> static void Describe(V& v) { FIELDS(on, when, load, show, hide, follows, run, wait, talk); }
};

// A fight that comes with the place. It begins on entering, as soon as nobody talks or is about to, or when a talk
// calls `begins`.
struct VisitFight {
  std::string on, when;
  std::string begins;         // the name of that function
  MinionSpawnerType spawner = MinionSpawnerType::None;
  BossType boss = BossType::none;
  Track music;
  float delay = 0;            // seconds before it begins
  std::string run;            // orders as it begins
  std::string won;            // orders after the last blow
  float wait = 2;             // seconds from there to the talk: one sees him fall
  TalkTitle talk;
  template <class V> static void Describe(V& v) {
    FIELDS(on, when, begins, spawner, boss, music, delay, run, won, wait, talk);
  }
};

// Where an arrow or a door leads, or what is said or done instead. Of several the first that holds when it is pressed.
struct VisitWay {
  std::string on, when;
  std::string arrow;       // there is no arrow while this doesn't hold; it is read again after each talk and fight
  std::string after;  // nor before a talk has called this function: after = "SetMovement"; with false it goes again
  FSMState to = FSMState::None;
  TalkTitle talk;
  engine::Vec2 at;         // where its arrow stands, in pixels of the drawing; nothing: where it always does
  std::string step, door;  // the sounds of leaving; the door closes a moment later
  float walk = 0;          // seconds on foot, before the scene changes
  float wait = 0;          // seconds in which one sees what `run` does, such as a basket that rises
  std::string run;         // orders to whoever goes
  template <class V> static void Describe(V& v) {
    FIELDS(on, when, arrow, after, at, to, talk, step, door, walk, wait, run);
  }
};
// `left = "Island1_2"`, one way with more about it, or a list of them.
using VisitWays = engine::Several<VisitWay>;
using VisitParts = std::map<std::string, engine::Several<std::string>>;

// Everything that a scene says about itself. A scene without a class of its own needs nothing else, and one with a
// class only adds to it: arrows that a class offers take the place of these.
class Visit : public engine::Component {
 public:
  std::string place;          // the key of its name
  UILogicLocation::ColorType color = UILogicLocation::ColorType::lightBrown;
  bool isRepeatable = false;  // its name is shown each time
  bool isClear = false;       // also behind people who talk: it is what they speak of
  bool hasPointer = true;     // something small follows the finger
  bool hasFreeHands = false;  // while a talk only waits one can touch things, and the blade cuts
  bool hasBook = true;        // else neither book nor sword are at hand, as for somebody else
  std::map<std::string, std::vector<NPCType>> cast;  // who speaks here on which days: { ["D1 N1"] = { "Robert" } }
  std::vector<VisitRule> rules;
  std::vector<VisitFight> fights;
  VisitWays forward, left, right, backward;
  std::map<std::string, VisitWays> touches;  // what happens where somebody taps a part
  // Functions for talks that show and hide parts: SetChest = "chestOpen -chestClose" shows one and hides the other. Of
  // a list they take one, counted from 0: with ShowCard = { "king", "queen" } the queen comes at ShowCard(true, 1).
  VisitParts offers;
  VisitParts fades;     // the same, softly
  VisitParts closeUps;  // the same, and exploration waits meanwhile; without a talk until somebody taps
  std::map<std::string, engine::Several<Moment>> functions;  // orders under a name of their own
  std::string leaving;        // the step that is heard whichever way one leaves

  // The scene machine calls these: behind the black screen, before the scene's class wakes, after it has started, and
  // when the scene is left.
  void LoadOthers();
  void Enter();
  void Begin();
  void Leave();

  // After each talk and fight, and for a class that changed the story without one: a way may have opened, and a fight
  // may have waited.
  void GoOn();

  bool Holds(const std::string& on, const std::string& when) const;
  // The arrows, and what parts do that somebody touches.
  std::vector<const VisitWay*> Ways() const;

  void Touch(const std::string& part) { Go(touches[part], part); }
  // What that would do now; null when it has no way, or none is open.
  const VisitWay* WayBehind(const std::string& part) const;
  bool IsShut(const std::string& part) const { return touches.contains(part) && !WayBehind(part); }
  // For buttons of a place: call("Place", "Visit.Do", "ShowEnding()").
  void Do(const std::string& orders) { Perform(orders, object); }
  void OnFrame() override;
  // What somebody has looked at by himself lies before him until he taps.
  bool IsLookingCloser() const { return !closeUp_.empty() && !engine::Dialogue::IsActive(); }
  bool OnKey(Key key);

  template <class V> static void Describe(V& v) {
    FIELDS(place, color, isRepeatable, isClear, hasPointer, hasFreeHands, hasBook, cast, rules, fights);
    FIELDS(forward, left, right, backward, touches, offers, fades, closeUps, functions, leaving);
    OPERATIONS(Touch, Do);
  }

 private:
  void PutCloseUpAway();
  void OfferFunctions();
  void OfferArrows();
  bool IsThere(const VisitWay& way) const;
  const VisitWay* FirstOpen(const VisitWays& ways) const;
  bool HasArrow(const VisitWays& ways) const;
  void PlaceArrow(UILogicMovement::Direction direction, const VisitWays& ways);
  void Go(const VisitWays& ways, const std::string& door = "");
  void LookAhead(const VisitWays& ways, const std::string& door) const;
  void Walk(const VisitWay& way);
  void MoveForward();
  void MoveLeft();
  void MoveRight();
  void MoveBackward();
  void FollowStory();
  void BeginFights();
  void Plan(const VisitFight& fight);
  void Fight(const VisitFight& fight);
  void OnMinionsWon(const BattleManager::MinionBattleEnd&) { OnWon(); }
  void OnBossWon(const BattleManager::BossBattleEnd&);
  void OnWon();
  void Say(const TalkTitle& title, float wait);
  void Later(double seconds, std::function<void()> then);

  bool isMorning_ = true;
  int day_ = 0;
  bool isHere_ = false;                        // between `Begin` and `Leave`
  bool isAboutToSpeak_ = false;                // a talk waits until one has looked round
  int arrows_ = -1;                            // those that were offered, a bit each
  std::vector<const VisitFight*> toCome_;      // fights that wait until nobody talks
  const VisitFight* fight_ = nullptr;          // the one that runs
  std::vector<std::string> offered_;
  std::set<std::string> called_;               // functions that ways wait for
  std::string closeUp_;                        // parts that are seen from near now
};

}  // namespace game

template <> struct engine::Convert<game::VisitWay> {
  static void Read(const Data& data, game::VisitWay& value, Reading& reading);
  static Data Write(const game::VisitWay& value) { return TypeOf<game::VisitWay>().Write(&value); }
};
