/*
 * Builds small canvases from Lua text and checks where elements land, who receives a touch and
 * what can be read on the screen. Touches are pushed into the input queue and take effect when a
 * frame is stepped, while places and readable things are asked of the shared Canvases service.
 * Each test gets fresh services, and Canvases is connected before anything is built. Two little
 * components stand in for a button's owner and for a picture that has not arrived, so that the
 * tests can see or steer what happens to them.
 */
#include <gtest/gtest.h>

#include "engine/canvas/Canvases.h"
#include "engine/canvas/Label.h"
#include "engine/canvas/ScrollList.h"
#include "engine/frame/Frame.h"
#include "engine/input/Input.h"
#include "engine/objects/World.h"
#include "engine/scenes/Scenes.h"
#include "tests/Build.h"

using namespace engine;

namespace {

// Marks the player busy while it is held.
struct Busy : Component, PointerHandler {
  bool busy = false;
  int clicks = 0;
  void OnPointerDown(const PointerEvent&) override { busy = true; }
  void OnPointerUp(const PointerEvent&) override { busy = false; }
  void Click() { ++clicks; }
  template <class V> static void Describe(V& v) { OPERATIONS(Click); }
};
// Gives the type the name under which the scenes below ask for it with "Busy = {}".
const Known<Busy> known("Busy");

// Its picture is still on its way.
struct Late : Element, PointerHandler {
  bool isHere = false;
  int presses = 0;
  // The test decides when the picture arrives by setting isHere.
  bool IsThere() const override { return isHere; }
  void OnPointerDown(const PointerEvent&) override { ++presses; }
  template <class V> static void Describe(V&) {}
};
const Known<Late> late("Late");

// The window of tests is 1280 x 720, so a canvas pixel is two thirds of a real one.
class CanvasTest : public testing::Test {
 protected:
  Services services;
  void SetUp() override { Use<Canvases>().Connect(); }
  // Gives the centre of the box in real pixels of the window, ready to be used for a touch. The
  // object must exist, because what Find returns is dereferenced before the expectation can fail.
  static Vec2 PlaceOf(const std::string& name) {
    Box box;
    EXPECT_TRUE(Use<Canvases>().BoxOf(*Find(name), box)) << name;
    return box.Centre();
  }
  // Down and up each get a frame of their own, so the press is handled before the release comes.
  static void Tap(Vec2 at) {
    Input::PushPointer(Input::Touch::Down, at), StepFrame();
    Input::PushPointer(Input::Touch::Up, at), StepFrame();
  }
  static bool Sees(const std::string& thing) { return Use<Canvases>().FindReadable(thing).has_value(); }
};

}  // namespace

// Without a pivot of its own an element takes its anchor's: the corner's centre lies 30 + 45 = 75
// canvas pixels from the right edge, which is 50 real ones, and 30 + 30 = 60 from the top, which
// is 40. The strip is 120 narrower than the canvas, so its left end, where "turned" hangs, is at
// 60, or 40 real. There 30 is doubled by the scale and turned upwards: 60 canvas pixels, 40 real,
// above the middle.
TEST_F(CanvasTest, ElementsHangOnTheirAnchors) {
  Build(R"({ name = "canvas", Canvas = {}, children = {
    { name = "corner", rect = { anchor = { 1, 1 }, position = { -30, -30 }, size = { 90, 60 } } },
    { name = "strip", rect = { anchorMin = { 0, 0.5 }, anchorMax = { 1, 0.5 }, size = { -120, 90 } }, children = {
      { name = "turned", rect = { anchor = { 0, 0.5 }, pivot = { 0.5, 0.5 }, size = { 10, 10 } }, rotation = 90, scale = 2, children = {
        { name = "inner", rect = { position = { 30, 0 }, size = { 10, 10 } } } } } } } } })");
  EXPECT_TRUE(Same(PlaceOf("corner"), Vec2{1280 - 50, 720 - 40}));
  EXPECT_TRUE(Same(PlaceOf("strip"), Vec2{640, 360}));
  EXPECT_LT(Length(PlaceOf("inner") - Vec2{40, 360 + 40}), 0.01f);
}

// Whichever way the held button disappears, OnPointerUp must come at once: busy is checked before
// another frame is stepped. Otherwise the player would stay busy for good, since a hidden button
// gets no later release.
TEST_F(CanvasTest, AButtonHiddenWhileHeldGetsItsUp) {
  const char* ways[] = {"object", "canvas", "component", "parent"};
  for (std::string way : ways) {
    Ref<Object> canvas = Build(R"({ name = "canvas", Canvas = {}, children = { { name = "button", rect = { size = { 90, 90 } }, Button = {}, Busy = {} } } })");
    Ref<Busy> busy = canvas->Get<Busy>(Where::Below);
    Input::PushPointer(Input::Touch::Down, PlaceOf("button")), StepFrame();
    EXPECT_TRUE(busy->busy && canvas->Get<Button>(Where::Below)->IsPressed()) << way;
    if (way == "object") busy->object->SetActive(false);
    if (way == "canvas") canvas->Get<Canvas>()->SetEnabled(false);
    if (way == "component") busy->SetEnabled(false);
    if (way == "parent") canvas->SetActive(false);
    EXPECT_FALSE(busy->busy) << way;
    Destroy(canvas);
    // Lifts the finger after the canvas is gone, so that the next way starts with no touch held.
    Input::PushPointer(Input::Touch::Up, {}), StepFrame();
  }
}

TEST_F(CanvasTest, ActionsOfAButtonAddUpOnce) {
  Ref<Object> canvas = Build(R"({ name = "canvas", Canvas = {}, children = {
    { name = "button", rect = { size = { 90, 90 } }, Busy = {}, Button = { onClick = { call("Busy.Click") } } } } })");
  Ref<Busy> busy = canvas->Get<Busy>(Where::Below);
  Ref<Button> button = canvas->Get<Button>(Where::Below);
  // Adding the same method for the same owner twice counts once, so the tap makes one click from
  // the data and one from here.
  button->Add(busy.Get(), &Busy::Click);
  button->Add(busy.Get(), &Busy::Click);
  // Removes the actions added in code while the button is still running through them, this one
  // included. The one from the data survives, which is why the next Click adds exactly one.
  button->Add(busy.Get(), [&] { button->RemoveAll(); });
  Tap(PlaceOf("button"));
  EXPECT_EQ(busy->clicks, 2);  // data, code
  button->Click();
  EXPECT_EQ(busy->clicks, 3);  // what data says stays
  button->SetUsable(false);
  Tap(PlaceOf("button"));
  EXPECT_EQ(busy->clicks, 3);
}

// All of these cover the middle of the window, so only the order decides. With 300 "over" lies
// above "dim" at 200; with 110 it falls below it and can be neither touched nor read; once "dim"
// is disabled it is on top again.
TEST_F(CanvasTest, HigherOrdersTakeTheTouch) {
  Build(R"({ name = "hud", Canvas = { order = 100 }, children = {
    { name = "over", rect = { size = { 90, 90 } }, Canvas = { order = 300 }, Button = {}, children = { { name = "word", Label = { text = "Over" } } } },
    { name = "under", rect = { size = { 90, 90 } }, Canvas = {}, Button = {} } } })");
  Build(R"({ name = "dim", Canvas = { order = 200 }, TouchArea = {}, Image = { color = "#000000" } })");
  auto touched = [] { return Use<Canvases>().Touch({640, 360})->object->Name(); };
  EXPECT_EQ(touched(), "over");
  EXPECT_TRUE(Sees("Over") && !Sees("under"));
  // The new order holds at once, with no frame stepped before the next question.
  Find("over")->Get<Canvas>()->order = 110;
  EXPECT_EQ(touched(), "dim");
  EXPECT_FALSE(Sees("Over"));
  Find("dim")->Get<Canvas>()->SetEnabled(false);
  EXPECT_EQ(touched(), "over");
}

TEST_F(CanvasTest, NobodyTouchesWhatStillWaitsForItsPictures) {
  Build(R"({ name = "canvas", Canvas = { order = 1 }, children = { { name = "behind", rect = { size = { 90, 90 } }, Button = {}, Busy = {} } } })");
  Build(R"({ name = "page", Canvas = { order = 2, patient = true }, children = { { name = "late", rect = { size = { 90, 90 } }, Late = {} } } })");
  Ref<Late> page = Find("late")->Get<Late>();
  Vec2 at = PlaceOf("late");
  Tap(at);
  EXPECT_EQ(page->presses, 0);
  // The patient canvas takes the touch itself while it waits, so it reaches neither "late" nor the
  // button behind.
  EXPECT_EQ(Use<Canvases>().Touch(at)->object->Name(), "page") << "nor what lies behind it";
  EXPECT_FALSE(Sees("late"));
  page->isHere = true;
  Tap(at);
  EXPECT_EQ(page->presses, 1);
  EXPECT_TRUE(Sees("late"));
  page->isHere = false;
  // Starts the waiting anew for a canvas that has already been shown once.
  Find("page")->Get<Canvas>()->AwaitPictures();
  EXPECT_FALSE(Sees("late")) << "it shows something else, which is still on its way";
  page->isHere = true;
  EXPECT_TRUE(Sees("late"));
  page->isHere = false;
  // Cleared returns an event and the second pair of brackets fires it, as if a scene had been
  // cleared, without loading one.
  Scenes::Cleared()();
  EXPECT_FALSE(Sees("late")) << "its pictures went with the scene";
}

// Two columns put "c" into the second row, below the taller of "a" and "b": its centre is at 15
// across and 60 + 15 = 75 down, which is 10 and 50 in real pixels. Without "a" it moves up beside
// "b", to 45 across and 15 down, or 30 and 10.
TEST_F(CanvasTest, AStackMovesUpWhenOneGoes) {
  Ref<Object> canvas = Build(R"({ name = "canvas", Canvas = {}, children = { { name = "stack", rect = { anchor = { 0, 1 } }, Stack = { columns = 2, spacing = { 0, 0 } }, children = {
    { name = "a", rect = { size = { 30, 30 } } }, { name = "b", rect = { size = { 30, 60 } } }, { name = "c", rect = { size = { 30, 30 } } } } } } })");
  StepFrame(), StepFrame();
  EXPECT_TRUE(Same(PlaceOf("c"), Vec2{10, 720 - 50}));
  Find("a")->SetActive(false);
  StepFrame();
  EXPECT_TRUE(Same(PlaceOf("c"), Vec2{30, 720 - 10}));
}

// Six rows of 50 fill the height of 300, so row 8 is out of sight at the start. A thousand rows
// must make do with fewer than twelve objects under "content", each filled again with another
// number as the list moves.
TEST_F(CanvasTest, AListReusesItsRows) {
  Ref<Object> canvas = Build(R"({ name = "canvas", Canvas = {}, children = {
    { name = "list", rect = { size = { 300, 300 } }, ScrollList = { content = "content", row = "row", bar = "bar", pullsBottom = true }, children = {
      { name = "content", rect = { anchorMin = { 0, 1 }, anchorMax = { 1, 1 } } } } },
    { name = "bar", rect = { position = { 300, 0 }, size = { 20, 300 } }, Scrollbar = {} },
    { name = "row", active = false, rect = { size = { 0, 50 } }, Label = {}, Button = {} } } })");
  Ref<ScrollList> list = canvas->Get<ScrollList>(Where::Below);
  Ref<Scrollbar> bar = canvas->Get<Scrollbar>(Where::Below);
  list->fill = [](int i, Object& row) { row.Get<Label>()->text = "row " + std::to_string(i); };
  list->Init(1000);
  EXPECT_TRUE(Sees("row 0") && !Sees("row 8"));
  // Zero on the bar is the end of the list, not its beginning.
  bar->SetValue(0);
  EXPECT_TRUE(Sees("row 999") && !Sees("row 0"));
  EXPECT_LT(Find("content")->Children().size(), 12u);

  // Pulled by one of its rows, past the end: it asks for more.
  int asked = 0;
  list->pull = [&](ScrollList::Direction d) { asked += d == ScrollList::Bottom; };
  Vec2 at = PlaceOf("list");
  Input::PushPointer(Input::Touch::Down, at), StepFrame();
  // The finger climbs 150 real pixels in ten frames. The list already stands at its end, so this
  // pulls past the bottom, and the whole gesture may ask only once.
  for (int i = 1; i <= 10; ++i) Input::PushPointer(Input::Touch::Move, at + Vec2{0, 15.f * float(i)}), StepFrame();
  Input::PushPointer(Input::Touch::Up, at + Vec2{0, 150}), StepFrame();
  EXPECT_EQ(asked, 1);
  // A second of frames lets the list spring back from the pull to its end.
  for (int i = 0; i < 60; ++i) StepFrame();
  EXPECT_FLOAT_EQ(list->Place(), 0);
}
