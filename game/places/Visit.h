#pragma once
#include <functional>
#include <map>
#include <set>
#include <string>
#include <vector>

#include "engine/data/Several.h"
#include "engine/dialogue/Dialogue.h"
#include "engine/objects/Component.h"
#include "game/core/KeyboardScreens.h"
#include "game/core/NPCType.h"
#include "game/core/TalkTitle.h"
#include "game/places/Moment.h"
#include "game/places/PlaceFights.h"
#include "game/places/PlaceWays.h"
#include "game/screen/UILogicLocation.h"

// What a place is like on each day, as data. Everywhere `on` names days and nights ("D1 N3"; none: always), as they
// were on entering, and `when` is a condition as in conversations, read at that moment. Orders may take their time: see
// Moment.h.
namespace game {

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
  bool isSheathed = false;    // the blade is put away here, and stays so until somebody draws it
  std::map<std::string, std::vector<NPCType>> cast;  // who speaks here on which days: { ["D1 N1"] = { "Robert" } }
  std::vector<VisitRule> rules;
  PlaceFights fights{*this};
  PlaceWays ways{*this};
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
  // Gives talks a function as long as the place is there.
  template <class F> void Offer(const std::string& name, F function) {
    engine::Dialogue::Register(name, this, function);
    offered_.push_back(name);
  }
  // Begins a talk so many seconds later, or does something. Nobody walks off before it comes.
  void Say(const TalkTitle& title, float wait);
  void Later(double seconds, std::function<void()> then);
  bool IsAboutToSpeak() const { return isAboutToSpeak_; }

  // For what data calls: call("Place", "Visit.Touch", "door"), call("Place", "Visit.Do", "ShowEnding()").
  void Touch(const std::string& part) { ways.Touch(part); }
  void Do(const std::string& orders) {
    if (isHere_) Perform(orders, object);  // a thing may still fall after somebody has left
  }
  void OnFrame() override;
  // What somebody has looked at by himself lies before him until he taps.
  bool IsLookingCloser() const;
  bool OnKey(Key key);

  template <class V> static void Describe(V& v) {
    FIELDS(place, color, isRepeatable, isClear, hasPointer, hasFreeHands, hasBook, isSheathed, cast, rules);
    FIELDS(fights, ways, offers, fades, closeUps, functions, leaving);
    OPERATIONS(Touch, Do);
  }

 private:
  void PutCloseUpAway();
  void OfferOperations();
  void OfferFunctions();
  void FollowStory();

  bool isMorning_ = true;
  int day_ = 0;
  bool isHere_ = false;                        // between `Begin` and `Leave`
  bool isAboutToSpeak_ = false;                // a talk waits until one has looked round
  std::vector<std::string> offered_;
  std::string closeUp_;                        // parts that are seen from near now
  bool isTapped_ = false;                      // ... and a finger lies on them
};

}  // namespace game
