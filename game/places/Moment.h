#pragma once
#include <string>
#include <vector>

#include "engine/data/Convert.h"
#include "engine/data/Describe.h"
#include "engine/objects/Object.h"

// What happens in a scene over time, as its data says it: orders one below the other, with time between them.
//
//   functions = { LetterFlap = [[
//     Turn('flap', -70, 0.2)
//     wait 1.2
//     Turn('flap', 0, 0.1) PlayOneShot('touchedWood')
//     each 0.3 Vanish('eyes1 eyes2 eyes3', 0.1)
//   ]] }
//
// `each 0.3` does a line once for each name in its first quotes, 0.3 seconds apart. `given` stands for what a talk
// gives the function: with FadeOut(2) it becomes 2, with Show("Cough") 'given' becomes 'Cough'. `again` as the last
// line repeats the moment until the player leaves the place.
namespace game {

struct MomentStep {
  double at = 0;  // seconds from its beginning
  std::string orders;
  bool isAgain = false;
};
std::vector<MomentStep> StepsOf(const std::string& orders, const std::string& given = "1");

// What stands before the first `wait` is done before this returns. The rest ends with its place, or when another of
// that name begins.
void Perform(const std::string& orders, engine::Ref<engine::Object> place, const std::string& name = "",
             const std::string& given = "1");

// Its later steps don't come any more; without a name: those of all moments that have none.
void EndMoment(const std::string& name);

// A function that talks call, such as SetLamp: SetLamp(true) does `on`, SetLamp(false) does `off`. In data a plain text
// is `on` alone.
struct Moment {
  std::string on, off;
  template <class V> static void Describe(V& v) { FIELDS(on, off); }
};

}  // namespace game

template <> struct engine::Convert<game::Moment> {
  static void Read(const Data& data, game::Moment& value, Reading& reading);
  static Data Write(const game::Moment& value);
};
