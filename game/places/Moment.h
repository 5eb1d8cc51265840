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
// `each` gives a line once for each name in its first quotes, so many seconds apart. `given` is the number with which a
// talk calls the function: with FadeOut(2) it is 2, and with Show("Cough") 'given' is 'Cough'. With `again` as its last
// line a moment begins anew, as long as its place is there.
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

// A function that talks call: `on` does it, `off` is what SetLamp(false) does. One that has no opposite is only a text.
struct Moment {
  std::string on, off;
  template <class V> static void Describe(V& v) { FIELDS(on, off); }
};

}  // namespace game

template <> struct engine::Convert<game::Moment> {
  static void Read(const Data& data, game::Moment& value, Reading& reading);
  static Data Write(const game::Moment& value);
};
