#include "game/debug/DeveloperTools.h"

#include "engine/graphics/Graphics.h"
#include "engine/input/Input.h"
#include "engine/tweens/Sequence.h"
#include "game/characters/LoadPrefabManager.h"

using namespace engine;

namespace game {
namespace {

const Known<ShowLog> knownLog("ShowLog");
const Known<AutoClick> knownClick("AutoClick");
const Known<SequenceTest> knownTest("SequenceTest");
const Known<Trailer> knownTrailer("Trailer");

constexpr size_t kTooLong = 5000, kKept = 4000;  // letters of the log
constexpr char kTimelines[] = "ABC";

struct SharedLog { std::string text; };

}  // namespace

std::string& ShowLog::myLog() { return Use<SharedLog>().text; }

void ShowLog::OnEnabled() {
  engine::Log::Written().Subscribe(this, &ShowLog::Log);
  Input::Typed().Subscribe(this, &ShowLog::Type);
}

void ShowLog::OnDisabled() {
  engine::Log::Written().Unsubscribe(this, &ShowLog::Log);
  Input::Typed().Unsubscribe(this, &ShowLog::Type);
}

void ShowLog::Log(engine::Log::Level, const std::string& logString) {
  output = logString;
  std::string& log = myLog();
  log = logString + "\n" + log;
  if (log.size() > kTooLong) log.resize(kKept);
}

void ShowLog::OnFrame() {
  if (text && text->text != myLog()) text->text = myLog();
}

void AutoClick::SwitchRandomClickPos(RandomPos place) {
  constexpr float kEdge = 25, kHigh = 400, kReplies = 50;
  Vec2 screen = Graphics::Size();
  xPos = yPos = kEdge;
  width = screen.x - 2 * kEdge;
  height = screen.y - 2 * kEdge;
  if (place == RandomPos::Conversation || place == RandomPos::Reply) {
    xPos = 0;
    yPos = place == RandomPos::Reply ? kReplies : screen.y / 5 * 3;
    width = screen.x;
    height = kHigh;
  }
  Measure();
}

void AutoClick::Measure() {
  float top = Graphics::Size().y;
  xMin = xPos;
  xMax = xPos + width;
  yMin = top - yPos - height;
  yMax = top - yPos;
}

void AutoClick::OnFrame() {
  if (!line || !mainCamera) return;
  constexpr float kBeforeTheEye = 3;
  Measure();
  float z = mainCamera->object->transform.Position().z + kBeforeTheEye;
  auto corner = [&](float x, float y) { return mainCamera->ScreenToWorld({x, y}, z); };
  line->points = {corner(xMin, yMin), corner(xMax, yMin), corner(xMax, yMax), corner(xMin, yMax), corner(xMin, yMin)};
}

void SequenceTest::OnCreated() {
  Input::Get("Developer", "BeginTimelines").Subscribe(this, &SequenceTest::Begin);
  Input::Get("Developer", "KillTimelines").Subscribe(this, &SequenceTest::Kill);
}

bool SequenceTest::Begin() {
  auto say = [](const char* words) { return [words] { Log::Info(words); }; };
  Sequence().Wait(3).Call(say("DelayedCall 3 Second Done")).Real().Id(kTimelines);
  Sequence().Wait(3).Call(say("3 Seconds Done")).Wait(5).Call(say("another 5 Seconds Done")).Id(kTimelines);
  Sequence().Wait(2).Call(say("AAA")).Wait(4).Call(say("BBBBB")).Id(kTimelines);
  return true;
}

bool SequenceTest::Kill() {
  KillTweens(kTimelines);
  return true;
}

void Trailer::OnCreated() {
  using enum NPCType;
  LoadPrefabManager::Instance().LoadNPC({Yanny, Laurel, Fisherman, Oni, SecretMan});
}

}  // namespace game
