/*
 * Cuts the orders of a moment into timed steps of Lua text and runs them. Perform does the steps
 * at 0 seconds at once and puts the others into sequences, tied to the place and to an id made
 * from the name. By that id EndMoment, or a new moment of the same name, stops what is still to
 * come.
 */
#include "game/places/Moment.h"

#include <cstdio>
#include <cstdlib>
#include <regex>
#include <sstream>
#include <utility>

#include "engine/core/Words.h"
#include "engine/data/Type.h"
#include "engine/dialogue/Dialogue.h"
#include "engine/scenes/Scenes.h"
#include "engine/tweens/Sequence.h"

using namespace engine;

namespace game {

// What stands between two waits. "each 0.1 Vanish('a b', 1)" is Vanish('a', 1), and 0.1 s later Vanish('b', 1).
static void Add(std::vector<MomentStep>& steps, const std::string& orders) {
  double apart;
  int begin = 0;
  size_t from = orders.find_first_of("'\""), to = from == orders.npos ? from : orders.find(orders[from], from + 1);
  // `begin` is where the order itself starts, behind the number. Without a pair of quotes the text
  // is taken as it stands.
  bool isEach = std::sscanf(orders.c_str(), " each %lf %n", &apart, &begin) == 1 && to != orders.npos;
  if (!isEach) return void(steps.back().orders += orders);
  bool isFirst = true;
  for (auto& name : Words(orders.substr(from + 1, to - from - 1))) {
    // The first name joins the current step: from 1.2 s on, `each 0.3` with three names gives 1.2,
    // 1.5 and 1.8.
    if (!std::exchange(isFirst, false)) steps.push_back({steps.back().at + apart, ""});
    steps.back().orders += orders.substr(size_t(begin), from + 1 - size_t(begin)) + name + orders.substr(to);
  }
}

std::vector<MomentStep> StepsOf(const std::string& orders, const std::string& given) {
  static const std::regex kWait(R"(\bwait +(\d+\.?\d*|\.\d+))"), kGiven(R"(\bgiven\b)"), kAgain(R"(\s*again\s*)");
  std::vector<MomentStep> steps(1);
  std::istringstream lines(std::regex_replace(orders, kGiven, given));
  for (std::string line; std::getline(lines, line);) {
    if (std::regex_match(line, kAgain)) {
      steps.back().isAgain = true;
      break;
    }
    // Waits add up: `wait 1.2` and then `wait 0.5` begin steps at 1.2 and 1.7, on one line or on
    // several.
    for (std::smatch wait; std::regex_search(line, wait, kWait); line = wait.suffix().str()) {
      Add(steps, wait.prefix().str());
      steps.push_back({steps.back().at + std::strtod(wait.str(1).c_str(), nullptr), ""});
    }
    Add(steps, line + "\n");
  }
  return steps;
}

static std::string IdOf(const std::string& moment) { return "Moment " + moment; }

void EndMoment(const std::string& name) { KillTweens(IdOf(name)); }

void Perform(const std::string& orders, Ref<Object> place, const std::string& name, const std::string& given) {
  std::string id = IdOf(name);
  // Moments without a name share one id, so stopping by it here would end all the others.
  if (!name.empty()) KillTweens(id);
  auto order = [](const std::string& text) { Use<Dialogue>().Lua().Run(text, Scenes::Current() + ".scene.lua"); };
  for (auto& step : StepsOf(orders, given)) {
    if (step.at <= 0) order(step.orders);
    else Sequence().Wait(step.at).Call([order, text = step.orders] { order(text); }).Link(place).Id(id);
    // A moment without a wait before its `again` is not repeated, as it would begin anew without
    // end.
    if (step.isAgain && step.at > 0)
      Sequence().Wait(step.at).Call([=] { Perform(orders, place, name, given); }).Link(place).Id(id);
  }
}

}  // namespace game

void engine::Convert<game::Moment>::Read(const Data& data, game::Moment& value, Reading& reading) {
  if (data.IsText()) value.on = data.Text();
  else TypeOf<game::Moment>().Read(data, &value, reading);
}
engine::Data engine::Convert<game::Moment>::Write(const game::Moment& value) {
  return TypeOf<game::Moment>().Write(&value);
}
