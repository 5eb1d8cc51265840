#include "game/places/Moment.h"

#include <cstdio>
#include <sstream>

#include "engine/data/Type.h"
#include "engine/dialogue/Dialogue.h"
#include "engine/scenes/Scenes.h"
#include "engine/tweens/Sequence.h"

using namespace engine;

namespace game {

std::vector<MomentStep> StepsOf(const std::string& orders) {
  std::vector<MomentStep> steps(1);
  std::istringstream lines(orders);
  for (std::string line; std::getline(lines, line);) {
    double seconds;
    if (std::sscanf(line.c_str(), " wait %lf", &seconds) == 1) steps.push_back({steps.back().at + seconds, ""});
    else steps.back().orders += line + "\n";
  }
  return steps;
}

void Perform(const std::string& orders, Ref<Object> place, const std::string& name) {
  std::string id = name.empty() ? "" : "Moment " + name;
  if (!id.empty()) KillTweens(id);
  auto order = [](const std::string& text) { Use<Dialogue>().Lua().Run(text, Scenes::Current() + ".scene.lua"); };
  for (auto& step : StepsOf(orders)) {
    if (step.at <= 0) order(step.orders);
    else Sequence().Wait(step.at).Call([order, text = step.orders] { order(text); }).Link(place).Id(id);
  }
}

}  // namespace game

void engine::Convert<game::Moment>::Read(const Data& data, game::Moment& value, Reading& reading) {
  if (data.IsText()) value.on = data.Text();
  else TypeOf<game::Moment>().Read(data, &value, reading);
}
engine::Data engine::Convert<game::Moment>::Write(const game::Moment& value) { return TypeOf<game::Moment>().Write(&value); }
