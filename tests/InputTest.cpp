/*
 * Drives the input system with made-up button, pointer and SDL events and checks what actions,
 * components under the pointer and the stored bindings make of them. A test pushes events, and
 * StepFrame lets the engine work them off, so what is pushed before one StepFrame belongs to the
 * same frame. Inputs supplies the services, a subscriber and a pointer target, and Devices adds an
 * offscreen window so that events can also come through SDL. The order of pushes and frames is
 * what most tests are about, so moving a StepFrame changes their meaning.
 */
#include <SDL.h>
#include <gtest/gtest.h>

#include "engine/core/Files.h"
#include "engine/core/Time.h"
#include "engine/frame/Frame.h"
#include "engine/graphics/Graphics.h"
#include "engine/input/Input.h"
#include "engine/objects/World.h"
#include "game/debug/DeveloperTools.h"
#include "tests/Build.h"

using namespace engine;

namespace {

// A menu that Escape closes, and that Escape opens again.
struct Screen : Component {
  bool isOpen = false;
  std::vector<Phase> heard;
  // True only if it was open, so a press that closed nothing is left for other subscribers. Open
  // mirrors this.
  bool Close() { return std::exchange(isOpen, false); }
  bool Open() { return !std::exchange(isOpen, true); }
  // Notes the phase and returns false, which lets the event go on. Block notes it as well but
  // keeps the event for itself.
  bool Hear(const ActionEvent& e) {
    heard.push_back(e.phase);
    return false;
  }
  bool Block(const ActionEvent& e) {
    heard.push_back(e.phase);
    return true;
  }
};

struct Touched : Component, PointerHandler {
  // Collects the callbacks as words in the order they come, so one string comparison checks both
  // which came and in what order.
  std::string heard;
  bool wantsPull = false;
  void OnPointerEnter(const PointerEvent&) override { heard += "enter "; }
  void OnPointerExit(const PointerEvent&) override { heard += "exit "; }
  void OnPointerDown(const PointerEvent&) override { heard += "down "; }
  void OnPointerDrag(const PointerEvent&) override { heard += "drag "; }
  void OnPointerUp(const PointerEvent&) override { heard += "up "; }
  void OnPointerClick(const PointerEvent&) override { heard += "click "; }
  bool WantsPull(Vec2) const override { return wantsPull; }
  // Hands over what was heard and empties it, so the next check sees just what came since. Some
  // tests call it merely to throw away the beginning.
  std::string Heard() { return std::exchange(heard, ""); }
};

class Inputs : public testing::Test {
 protected:
  // Declared first because members are built in order: the services exist before Create runs
  // below, and they go last.
  Services services;
  Ref<Screen> screen = Create("screen")->Add<Screen>();
  Ref<Touched> thing = Create("thing")->Add<Touched>();
  void SetUp() override {
    Files::AddRoot("content");
    // Covers x below 100 at any height, and nothing while the thing isn't running. A test that
    // adds a surface at 100 puts it above this one.
    Input::AddSurface(
        1, [this](Vec2 p) -> Ref<Component> { return p.x < 100 && thing->IsRunning() ? thing.Get() : nullptr; });
  }
  // Takes two frames, one with the key down and one with it up again.
  static void Press(const std::string& key) {
    Input::PushButton(key, true), StepFrame(), Input::PushButton(key, false), StepFrame();
  }
  static void Point(Input::Touch what, Vec2 at) { Input::PushPointer(what, at); }
};

// The same with a window, which hears what the system reports.
class Devices : public Inputs {
 protected:
  void SetUp() override {
    Inputs::SetUp();
    Files::AddRoot(BUILT "/content");
    // SDL reads the driver when video starts, so this has to come before Graphics::Open. The hint
    // below lets pads report while the window has no focus.
    setenv("SDL_VIDEODRIVER", "offscreen", 1);
    SDL_SetHint(SDL_HINT_JOYSTICK_ALLOW_BACKGROUND_EVENTS, "1");
    // A failed assertion here leaves SetUp, and the test body isn't run.
    ASSERT_TRUE(Graphics::Open("Devices", 640, 360, WindowMode::Window));
    StepFrame();
  }
};

}  // namespace

TEST_F(Inputs, OneEscapeClosesOneScreen) {
  // Both actions hang on Escape. If Open also got the press that closed the screen, it would be
  // open again after the first one. The second press finds nothing to close, Close returns false,
  // and Open gets its turn.
  Input::Get("GamePlay", "Exit").Subscribe(screen.Get(), &Screen::Close);
  Input::Get("InGame", "OpenSetting").Subscribe(screen.Get(), &Screen::Open);
  screen->isOpen = true;
  Press("Escape");
  EXPECT_FALSE(screen->isOpen);
  Press("Escape");
  EXPECT_TRUE(screen->isOpen);
}

TEST_F(Inputs, WhoeverHeardTheStartHearsTheEnd) {
  Ref<Screen> hold = Create("hold")->Add<Screen>(), late = Create("late")->Add<Screen>();
  Action& block = Input::Get("InGame", "Block");
  block.Subscribe(hold.Get(), &Screen::Block);
  // The lower number is asked first: at -1 the screen hears the start although hold keeps the
  // event, while late, at 100, gets nothing.
  block.Subscribe(screen.Get(), &Screen::Hear, -1);
  Input::Get("GamePlay", "Click").Subscribe(late.Get(), &Screen::Hear, 100);  // what only acts when nobody else did
  Input::PushButton("Space", true);
  StepFrame();
  EXPECT_TRUE(block.IsHeld());
  // Switching the map off ends the hold while Space is still down. The real release afterwards
  // must not add a second Cancelled, which is why the phases are compared as a whole.
  Input::SetMapEnabled("InGame", false);
  EXPECT_FALSE(block.IsHeld());
  Input::PushButton("Space", false);
  StepFrame();
  std::vector<Phase> whole{Phase::Started, Phase::Performed, Phase::Cancelled};
  EXPECT_EQ(hold->heard, whole);
  EXPECT_EQ(screen->heard, whole);
  EXPECT_TRUE(late->heard.empty());
}

TEST_F(Inputs, DirectionsAddUp) {
  Action& way = Input::Get("GamePlay", "SettingManagerNavigation");
  Input::PushButton("Right", true), Input::PushButton("Up", true);
  StepFrame();
  // The directions are added without being scaled to length one. Letting go of Right then takes
  // away its share alone, leaving {0, 1}.
  EXPECT_TRUE(Same(way.Value(), Vec2{1, 1}));
  Input::PushButton("Right", false);
  StepFrame();
  EXPECT_TRUE(Same(way.Value(), Vec2{0, 1}));
  // Up is still down here. The loss lets go of it without a release being pushed.
  Input::PushLoss();
  StepFrame();
  EXPECT_FALSE(way.IsHeld());
}

TEST_F(Inputs, AQuickTapIsHeldForAFrame) {
  // Both arrive in one frame. The release waits for the next one, so code that looks at held once
  // a frame can't miss the tap.
  Point(Input::Touch::Down, {10, 10}), Point(Input::Touch::Up, {10, 10});
  StepFrame();
  EXPECT_TRUE(Input::MainPointer().pressed && Input::MainPointer().held && !Input::MainPointer().released);
  EXPECT_EQ(thing->Heard(), "enter down ");
  StepFrame();
  EXPECT_TRUE(!Input::MainPointer().pressed && !Input::MainPointer().held && Input::MainPointer().released);
  EXPECT_EQ(thing->Heard(), "up click ");
}

TEST_F(Inputs, WhatIsHiddenGetsItsUpAtOnce) {
  Point(Input::Touch::Down, {10, 10});
  StepFrame();
  thing->Heard();
  thing->object->SetActive(false);
  // No StepFrame comes before this check: SetActive itself delivers the up. The finger's real
  // release later finds nobody holding, so it brings neither a second up nor a click.
  EXPECT_EQ(thing->Heard(), "up ");
  thing->object->SetActive(true);
  Point(Input::Touch::Up, {10, 10});
  StepFrame();
  EXPECT_EQ(thing->Heard(), "");
}

TEST_F(Inputs, OneThumbHoldsAButtonAndTheOtherDraws) {
  // The screen handles no pointer events. It just occupies the right side, so the finger there
  // counts as being on the interface.
  Input::AddSurface(100, [this](Vec2 p) -> Ref<Component> { return p.x > 500 ? screen.Get() : nullptr; });
  constexpr long kRight = 4, kLeft = 7;
  Input::PushPointer(Input::Touch::Move, {300, 10}, kRight);
  StepFrame();
  thing->Heard();
  // The second round shows that nothing is left over from the first, such as a finger still taken
  // for the main pointer.
  for (int block = 1; block <= 2; ++block) {
    Input::PushPointer(Input::Touch::Down, {600, 10}, kRight);
    StepFrame();
    Input::PushPointer(Input::Touch::Down, {10, 10}, kLeft);
    StepFrame();
    // The right finger came down earlier, but it lies on a button, so the left one becomes the
    // main pointer. Its hold also outlasts the right finger's release.
    EXPECT_TRUE(Input::MainPointer().pressed) << block;
    EXPECT_EQ(thing->Heard(), "enter down ") << block;
    Input::PushPointer(Input::Touch::Up, {600, 10}, kRight);
    StepFrame();
    EXPECT_TRUE(Input::MainPointer().held) << block;
    Input::PushPointer(Input::Touch::Up, {20, 10}, kLeft);
    StepFrame();
    EXPECT_TRUE(Input::MainPointer().released) << block;
    thing->Heard();
  }
}

// It counts no longer, gives way to the next finger, and draws when it moves on after all.
TEST_F(Inputs, AThumbMayRestOnThePicture) {
  constexpr long kThumb = 4, kOther = 7;
  auto touch = [](Input::Touch what, Vec2 at, long finger) { Input::PushPointer(what, at, finger), StepFrame(); };
  // Twenty frames without a move are enough for a finger to count as resting.
  auto wait = [] { for (int i = 0; i < 20; ++i) StepFrame(); };
  touch(Input::Touch::Down, {300, 10}, kThumb);
  EXPECT_TRUE(Input::MainPointer().held);
  wait();
  EXPECT_FALSE(Input::MainPointer().held);
  touch(Input::Touch::Down, {10, 10}, kOther);
  EXPECT_TRUE(Input::MainPointer().pressed);
  EXPECT_EQ(thing->Heard(), "enter down ");
  // The resting thumb moves while the other finger draws. It must not wake up now, so the position
  // stays at 10 rather than jumping to 500.
  touch(Input::Touch::Move, {500, 10}, kThumb);
  EXPECT_EQ(Input::MainPointer().position.x, 10) << "two draw at once";
  touch(Input::Touch::Up, {10, 10}, kOther);
  EXPECT_TRUE(Input::MainPointer().released);
  touch(Input::Touch::Up, {500, 10}, kThumb);

  touch(Input::Touch::Down, {300, 10}, kThumb);
  wait();
  touch(Input::Touch::Up, {300, 10}, kThumb);
  EXPECT_TRUE(Input::MainPointer().released) << "a long tap is one, too";

  touch(Input::Touch::Down, {300, 10}, kThumb);
  wait();
  touch(Input::Touch::Move, {450, 10}, kThumb);
  // Moving on from 300 to 450 wakes the thumb, and this counts as a new press, not just as a hold
  // that goes on.
  EXPECT_TRUE(Input::MainPointer().pressed && Input::MainPointer().held);
  touch(Input::Touch::Up, {450, 10}, kThumb);
  EXPECT_TRUE(Input::MainPointer().released);
  touch(Input::Touch::Down, {300, 10}, kThumb);
  for (float x = 310; x < 900; x += 30) touch(Input::Touch::Move, {x, 10}, kThumb);
  // The way back from 900 in steps of 30 meets x = 300 exactly, where the finger came down. Being
  // near the beginning must not be taken for resting once the finger has travelled.
  for (float x = 900; x > 100; x -= 30) {
    touch(Input::Touch::Move, {x, 10}, kThumb);
    EXPECT_TRUE(Input::MainPointer().held) << "a line may lead back past its beginning, at " << x;
  }
  touch(Input::Touch::Up, {100, 10}, kThumb);

  touch(Input::Touch::Down, {10, 10}, kThumb);
  wait();
  touch(Input::Touch::Down, {300, 10}, kOther);
  // The thumb rests on the thing at 10, yet the new finger becomes the main pointer with its own
  // beginning at 300.
  EXPECT_EQ(Input::MainPointer().from.x, 300) << "it may lie on a thing as well";
  for (long finger : {kOther, kThumb}) touch(Input::Touch::Up, {300, 10}, finger);

  touch(Input::Touch::Down, {300, 10}, Pointers::kMouse);
  wait();
  EXPECT_TRUE(Input::MainPointer().held) << "a held button is held on purpose";
}

// Only the quick one means the picture: who slips off later held the button, and a slider keeps its hand.
TEST_F(Inputs, AQuickStrokeMayBeginOnAButton) {
  Ref<Touched> button = Create("button")->Add<Touched>();
  Input::AddSurface(100, [&](Vec2 p) -> Ref<Component> { return p.x > 500 ? button.Get() : nullptr; });
  // Presses at 600, stays for the given frames, moves to 510, still on the button, and then to
  // 300, off it. A stroke takes the pointer from the button, which hears up and no click.
  // Otherwise the button hears drag, and the release back at 600 clicks it. Either way from stays
  // at 600, so a stroke keeps the beginning it had on the button.
  auto isStroke = [&](int framesOnIt) {
    Point(Input::Touch::Down, {600, 10});
    for (int i = 0; i < framesOnIt; ++i) StepFrame();
    Point(Input::Touch::Move, {510, 10}), StepFrame();
    EXPECT_TRUE(Input::MainPointer().onInterface) << "it is still on the button";
    button->Heard();
    Point(Input::Touch::Move, {300, 10}), StepFrame();
    bool isStroke = !Input::MainPointer().onInterface;
    EXPECT_EQ(button->Heard(), isStroke ? "up " : "drag ");
    EXPECT_TRUE(Input::MainPointer().held && Input::MainPointer().from.x == 600);
    Point(Input::Touch::Up, {600, 10}), StepFrame();
    EXPECT_EQ(button->Heard().find("click") != std::string::npos, !isStroke);
    return isStroke;
  };
  EXPECT_TRUE(isStroke(1));
  EXPECT_FALSE(isStroke(20));
  // Even after one frame, a button that wants the pull keeps the pointer.
  button->wantsPull = true;
  EXPECT_FALSE(isStroke(1));
}

// Whatever lay over the thing has gone with the first click.
TEST_F(Inputs, AQuickSecondClickDoesntReachWhatLiesBehind) {
  Input::AddSurface(100, [this](Vec2) -> Ref<Component> { return screen->isOpen ? screen.Get() : nullptr; });
  // Clicks, closes the screen as a menu's own button might, and steps frames until the pause is
  // over in real time. The pause therefore lies between this click and the next.
  auto click = [this](Vec2 at, double pause) {
    Point(Input::Touch::Down, at), StepFrame(), Point(Input::Touch::Up, at), StepFrame();
    screen->isOpen = false;
    for (double end = Time::realNow + pause; Time::realNow < end;) StepFrame();
    return thing->Heard().find("click") != std::string::npos;
  };
  screen->isOpen = true;
  EXPECT_FALSE(click({10, 10}, 0.3));
  // Four clicks 0.3 seconds apart take longer than the 0.8 that suffice further down, and still
  // none gets through: each click starts the wait anew.
  for (int i = 0; i < 4; ++i) EXPECT_FALSE(click({10, 10}, 0.3)) << "while he clicks on";
  // This comes just as soon after the last click, but 80 units away, and still on the thing.
  EXPECT_TRUE(click({90, 10}, 0.8)) << "elsewhere he means it";
  screen->isOpen = true;
  EXPECT_FALSE(click({10, 10}, 0.8));
  EXPECT_TRUE(click({10, 10}, 0)) << "who has paused means it, too";
}

TEST_F(Inputs, APullGoesToTheListAroundTheButton) {
  Ref<Touched> list = Create("list")->Add<Touched>();
  // No surface returns the list. It is found as the parent of what was hit.
  thing->object->SetParent(list->object);
  list->wantsPull = true;
  Point(Input::Touch::Down, {10, 10}), Point(Input::Touch::Move, {12, 10});
  StepFrame();
  // Two units aren't a pull yet, so the button still gets the drag. At 90 the list takes over: the
  // button hears up without a click, and the list gets a down of its own before the drag.
  EXPECT_EQ(thing->Heard(), "enter down drag ");
  Point(Input::Touch::Move, {90, 10}), Point(Input::Touch::Up, {90, 10});
  StepFrame();
  EXPECT_EQ(thing->Heard(), "up ");
  EXPECT_EQ(list->Heard(), "down drag up ");
}

TEST_F(Inputs, ReboundKeysAreKept) {
  Action& skill = Input::Get("InGame", "Skill1");
  std::string before = Input::Overrides();
  int done = 0;
  Input::Rebind(skill, 0, [&](auto&) { ++done; });
  // Binding 0 is the key's row, so the pad button is passed over and the rebinding goes on
  // waiting. That is why done is 1 after two presses.
  Press("pad:x");  // a key's row takes keys
  Press("Q");      // and what had the key gets the old one
  EXPECT_EQ(done, 1);
  skill.Subscribe(screen.Get(), &Screen::Open);
  Press("Q");
  EXPECT_TRUE(screen->isOpen) << "the very first press counts";
  std::string kept = Input::Overrides();
  Input::ResetBindings();
  EXPECT_EQ(Input::Overrides(), before);
  // A line that can't be read and a binding number out of range are skipped without spoiling the
  // lines after them. The swap comes back whole: Skill1 has Q, and LightningStrike has the 1 that
  // Skill1 gave up.
  Input::SetOverrides("nonsense\nInGame/Skill1/99=K\n" + kept);
  EXPECT_EQ(skill.bindings[0].path, "Q");
  EXPECT_EQ(Input::Get("InGame", "LightningStrike").bindings[0].path, "1");
}

TEST_F(Inputs, WhatCutsAndLeadsBackCantBeTakenAway) {
  Action& skill = Input::Get("InGame", "Skill1");
  std::string before = Input::Overrides(), refused;
  auto rebind = [&](size_t binding, const std::string& key) {
    Input::Rebind(skill, binding, [&](const std::string& path) { refused = path; });
    Press(key);
    // A refused key ends the rebinding too, instead of leaving it waiting for another.
    EXPECT_FALSE(Input::IsRebinding()) << key;
  };
  for (std::string key : {"Return", "Escape", "pad:a", "pad:b", "pad:start"}) {
    // Keys have no device in their name and go to binding 0, pad buttons to binding 1. In the
    // wrong row they would be passed over, not refused.
    rebind(DeviceOf(key).empty() ? 0 : 1, key);
    EXPECT_EQ(refused, key);
    EXPECT_EQ(Input::Overrides(), before) << key;
  }
  // Stored lines meet the same rules as pressed keys, so none of these three changes anything.
  Input::SetOverrides("InGame/Skill1/1=pad:start\nInGame/OpenSetting/1=pad:dpleft\nInGame/LightningStrike/1=pad:a");
  EXPECT_EQ(Input::Overrides(), before) << "what was written down once is mended";
  // Space already serves Block and Click, so being in use elsewhere is no reason to refuse a key.
  rebind(0, "Space");
  EXPECT_EQ(skill.bindings[0].path, "Space") << "Space does two things from the beginning";
}

TEST_F(Inputs, TheDeviceInUseIsKnown) {
  Press("Return");
  EXPECT_EQ(Input::CurrentDevice(), Device::Keys);
  Point(Input::Touch::Move, {1, 1});  // a trembling mouse
  StepFrame();
  EXPECT_EQ(Input::CurrentDevice(), Device::Keys);
  Input::PushPointer(Input::Touch::Down, {50, 50}, 7);
  StepFrame();
  EXPECT_EQ(Input::CurrentDevice(), Device::Touch);
  // A release alone doesn't make the pad the device in use.
  Input::PushButton("pad:leftx+", false);  // a pad that lies on the table
  StepFrame();
  EXPECT_EQ(Input::CurrentDevice(), Device::Touch);
}

// It reports each pixel of its way. One that creeps along while keys are pressed doesn't mean it.
TEST_F(Inputs, AQuickMouseTakesOverOnceItHasLeftItsPlace) {
  float x = 300;
  // Eight moves of one unit in a single frame. x lives outside, so each call goes on where the
  // last one stopped.
  auto creep = [&x] {
    for (int i = 0; i < 8; ++i) Point(Input::Touch::Move, {++x, 10});
    StepFrame();
    return Input::CurrentDevice();
  };
  creep();
  for (auto& [key, device] : {std::pair{"Return", Device::Keys}, {"pad:a", Device::Pad}}) {
    for (int i = 0; i < 4; ++i) {
      Press(key);
      // The way is measured anew from each press: four times eight units don't add up to a
      // takeover. The further creep after the loop makes sixteen since the last press, and that is
      // enough.
      EXPECT_EQ(creep(), device) << "press " << i;
    }
    EXPECT_EQ(creep(), Device::Mouse) << "after " << key;
  }
  for (auto what : {Input::Touch::Down, Input::Touch::Up}) Input::PushPointer(what, {600, 10}, 7), StepFrame();
  // The mouse was last at 388, so this is a jump of 213 units. It lands one unit from the finger,
  // though, and therefore doesn't count.
  Point(Input::Touch::Move, {601, 10}), StepFrame();
  EXPECT_EQ(Input::CurrentDevice(), Device::Touch) << "the system has brought it to the finger";
}

TEST_F(Devices, KeysWithoutANameAreKept) {
  Action& skill = Input::Get("InGame", "Skill1");
  skill.Subscribe(screen.Get(), &Screen::Open);
  // Goes through SDL's queue instead of PushButton. The event carries just its type and scancode,
  // so the key must be recognised by the scancode.
  auto press = [](SDL_Scancode code) {
    for (Uint32 type : {SDL_KEYDOWN, SDL_KEYUP}) {
      SDL_Event e{};
      e.type = type, e.key.keysym.scancode = code;
      SDL_PushEvent(&e), StepFrame();
    }
  };
  for (auto code : {SDL_SCANCODE_NONUSBACKSLASH, SDL_SCANCODE_INTERNATIONAL1, SDL_SCANCODE_LANG9}) {
    Input::Rebind(skill, 0, [](auto&) {});
    press(code);
    EXPECT_NE(Input::DisplayName(skill.bindings[0].path), "") << code;
    // The binding has to survive being written out, reset and read back, and the same key must
    // still trigger the action afterwards.
    std::string kept = Input::Overrides();
    Input::ResetBindings();
    Input::SetOverrides(kept);
    screen->isOpen = false;
    press(code);
    EXPECT_TRUE(screen->isOpen) << code;
  }
  Input::SetOverrides("InGame/Skill1/0=");
  EXPECT_EQ(skill.bindings[0].path, "1") << "no name is no key";
}

TEST_F(Devices, TheLogAloneAsksForTypedText) {
  EXPECT_FALSE(SDL_IsTextInputActive()) << "a Chinese keyboard would keep the letters to itself";
  auto log = Build("{ name = 'log', ShowLog = {} }");
  StepFrame();
  EXPECT_TRUE(SDL_IsTextInputActive());
  // The character takes several bytes in UTF-8, and it must reach the log whole.
  Input::Typed()("月");
  EXPECT_TRUE(game::ShowLog::myLog().ends_with("月"));
  log->SetActive(false);
  StepFrame();
  EXPECT_FALSE(SDL_IsTextInputActive());
}

TEST_F(Devices, APadThatIsPulledOutLetsGoOfItsOwnButtonsAlone) {
  struct Pad {
    // Six axes, fifteen buttons and no hat. The index shifts when pads come and go, so the
    // instance id is what is kept, and index must be declared before id, which is worked out from
    // it.
    int index = SDL_JoystickAttachVirtual(SDL_JOYSTICK_TYPE_GAMECONTROLLER, 6, 15, 0);
    SDL_JoystickID id = SDL_JoystickGetDeviceInstanceID(index);
    void Hold(SDL_GameControllerButton button) {
      // SDL finds a joystick by its instance id only once it has been opened, so some frames must
      // run between plugging in and holding.
      SDL_JoystickSetVirtualButton(SDL_JoystickFromInstanceID(id), button, 1);
    }
    void PullOut() {
      // Looks up the present index, since the one from plugging in may belong to another pad by
      // now.
      for (int i = 0; i < SDL_NumJoysticks(); ++i)
        if (SDL_JoystickGetDeviceInstanceID(i) == id) SDL_JoystickDetachVirtual(i);
    }
  } left, right;
  auto frames = [] { for (int i = 0; i < 3; ++i) StepFrame(); };
  auto &shield = Input::Get("InGame", "Block"), &lightning = Input::Get("InGame", "LightningStrike");
  frames();
  left.Hold(SDL_CONTROLLER_BUTTON_RIGHTSHOULDER);
  right.Hold(SDL_CONTROLLER_BUTTON_LEFTSHOULDER);
  frames();
  // Without both held, the checks below would prove nothing.
  ASSERT_TRUE(shield.IsHeld() && lightning.IsHeld());
  left.PullOut();
  frames();
  EXPECT_FALSE(lightning.IsHeld());
  EXPECT_TRUE(shield.IsHeld());
  right.PullOut();
  frames();
  EXPECT_FALSE(shield.IsHeld());
}
