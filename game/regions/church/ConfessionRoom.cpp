#include "engine/dialogue/Dialogue.h"
#include "engine/objects/References.h"
#include "engine/tweens/Sequence.h"
#include "game/core/Play.h"
#include "game/core/UILogicBase.h"
#include "game/core/UIProxy.h"
#include "game/places/Moves.h"
#include "game/screen/UILogicMovement.h"

using namespace engine;

namespace game {
namespace {

constexpr double kHeWrites = 9, kALine = 1.5, kArrowComesBack = 1;  // seconds

// What moves in the booth. The Father answers in writing on the first night, and nobody leaves without the answer.
class UILogicConfessionRoom : public UILogicBase {
 public:
  Ref<Object> father, paper, fingers, poison;

  void PutDownPaper() {
    UIProxy::Call(&UILogicMovement::HideAll);
    Sequence steps;
    for (double at = kALine / 2; at < kHeWrites - kALine; at += kALine) steps.CallAt(at, [this] { WriteLine(); });
    steps.CallAt(kHeWrites, [this] {
      SlideIn(paper, {0, 0.3f}, 0.4);
      Play("discovery");
    });
    steps.Link(object);
  }
  void PickUpNote() {
    paper->SetActive(false);
    Dialogue::Start("City/Cathedral/ConfessionRoom/Note");
    Sequence()
        .Wait(kArrowComesBack)
        .Call([] { UIProxy::Call(&UILogicMovement::ShowButtons, false, false, false, true); })
        .Link(object);
  }
  void ShakingFingers() {
    fingers->SetActive(true);
    Shake(&fingers->transform, {0.03f, 0.02f, 0}, 1).Loops(-1).Link(fingers);
  }
  void PlayPoison() { poison->SetActive(true); }

  template <class V> static void Describe(V& v) {
    FIELDS(father, paper, fingers, poison);
    OPERATIONS(PutDownPaper, PickUpNote, ShakingFingers, PlayPoison);
  }

 private:
  // One sees him nod over it behind the grille.
  void WriteLine() {
    Swing(father, 3, 1.2);
    Play("writeIn");
  }
};

const Known<UILogicConfessionRoom> known("UILogicConfessionRoom");

}  // namespace
}  // namespace game
