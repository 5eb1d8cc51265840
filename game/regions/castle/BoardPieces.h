#pragma once
#include <span>
#include <vector>

#include "engine/graphics/SpriteRenderer.h"
#include "engine/objects/References.h"
#include "engine/particles/ParticleSystem.h"
#include "engine/text/WorldText.h"
#include "engine/tweens/Sequence.h"
#include "game/combat/TriggerHandler.h"
#include "game/core/Enum.h"

// What is on the tower's board: wooden men who have mislaid their things, and the things, which hang above them on
// threads. Each man carries a magnet of the colour on which he stands.
namespace game {

#define MAGNET_COLORS(_) _(None, 0) _(Green, 1) _(Blue, 2) _(Red, 3)
#define MAGNET_TYPES(_) _(None, 0) _(Helmet, 1) _(Sword, 2)
#define KNIGHT_STATUSES(_) _(Nothing, 0) _(SwordOnly, 1) _(HelmetOnly, 2) _(Both, 3)

enum class MagnetColor : int { MAGNET_COLORS(NAMED_ENUM_MEMBER) };
enum class MagnetType : int { MAGNET_TYPES(NAMED_ENUM_MEMBER) };
enum class KnightStatusType : int { KNIGHT_STATUSES(NAMED_ENUM_MEMBER) };  // what he wears already

inline std::span<const engine::EnumName> Names(MagnetColor) {
  static constexpr engine::EnumName all[] = {MAGNET_COLORS(NAMED_ENUM_NAME)};
  return all;
}
inline std::span<const engine::EnumName> Names(MagnetType) {
  static constexpr engine::EnumName all[] = {MAGNET_TYPES(NAMED_ENUM_NAME)};
  return all;
}
inline std::span<const engine::EnumName> Names(KnightStatusType) {
  static constexpr engine::EnumName all[] = {KNIGHT_STATUSES(NAMED_ENUM_NAME)};
  return all;
}

// One thing that somebody lacks, or one that there is.
struct MagnetFloatingObject {
  MagnetColor color = MagnetColor::None;
  MagnetType type = MagnetType::None;
  bool operator==(const MagnetFloatingObject&) const = default;
};

// A helmet or a sword on its thread: a card with a side for each of its colours. A blow turns it over.
class FloatingObjectsForMagnet : public engine::Component {
 public:
  MagnetType magnetType = MagnetType::Helmet;
  std::vector<MagnetColor> availableColorArray;  // in the order in which blows show them
  int triggerOrder = 0;                          // of several that fit, the lowest goes first

  MagnetColor GetMagnetColor() const { return availableColorArray[colorIndex_]; }
  bool Has(MagnetColor color) const;
  bool IsDone() const { return isDone_; }        // it has left for its knight, or is with him

  // It flies to its knight, who then calls `arrived`.
  void MoveToTarget(engine::Vec3 target, float size, std::function<void()> arrived);
  // It leans towards somebody who is coming, more and more, as long as he needs.
  void LeanTo(engine::Vec3 target, double seconds);
  // A magnet plucks at it: for a moment one sees what is on its other side.
  void Pluck();
  void ResetThis();

  engine::Event<> OnTurned;  // a blow has turned it over: magnets judge it anew

  void OnCreated() override;
  void OnStart() override;
  void OnFrame() override;

  template <class V> static void Describe(V& v) {
    FIELDS(magnetType, availableColorArray, triggerOrder, thread, seals);
    FIELDS(amplitude, frequency, degreesPerSecond, maxYRotationValue);
  }

 private:
  void GetAttacked(const Blow& blow);
  void ShowSide(size_t side);
  void CircleSeals();
  // Round to its edge, where one sees neither side, and on.
  engine::Sequence TurnOver(size_t side);

  float amplitude = 0.5f, frequency = 1, degreesPerSecond = 15, maxYRotationValue = 15;
  engine::Ref<engine::Object> thread;
  // One for each colour; that of the side one sees is the large one. They circle round it.
  std::vector<engine::Ref<engine::Object>> seals;
  std::vector<engine::Vec3> sealPlaces_;
  size_t colorIndex_ = 0;
  bool isDone_ = false;
  engine::Vec3 initPos_, initScale_, initThread_;
  float lean_ = 0;
  double angle_ = 0, round_ = 0;  // degrees: of the swing, and of the seals
  engine::Sequence turning_, flying_;
  engine::Tween leaning_;
};

// A wooden man on the board.
class KnightStatue : public engine::Component {
 public:
  KnightStatusType status = KnightStatusType::Nothing;

  void Init(KnightStatusType type, MagnetColor color);
  MagnetColor GetColor() const { return magnetColor_; }
  // He takes the colour of his square when he has arrived there; then `taken` is called.
  void ChangeColor(MagnetColor color);
  void ChangeColorDelay(double delay, MagnetColor color, std::function<void()> taken);
  bool Lacks(MagnetType type) const;
  // What he draws of these: at most one helmet and one sword.
  using Pieces = std::vector<engine::Ref<FloatingObjectsForMagnet>>;
  Pieces Choose(const Pieces& pieces, MagnetColor color) const;
  // Draws them, unless he is on his way. What has been drawn counts at once, though it needs its time to arrive.
  bool Activate(const Pieces& pieces);
  // He leans towards whoever stands in his way.
  void Refuse(float side);
  // He bows, tips back and lies flat like a card: the floor was a lid.
  void LieDown();

  template <class V> static void Describe(V& v) { FIELDS(looks, magnet, glow, acquirePS); }

 private:
  void ShowStatus(KnightStatusType type);
  void Receive(MagnetType type);
  void Shine(MagnetColor color, double seconds);

  std::vector<engine::Ref<engine::Object>> looks;  // by what he wears
  engine::Ref<engine::SpriteRenderer> magnet, glow;
  engine::Ref<engine::ParticleSystem> acquirePS;   // when he receives something
  MagnetColor magnetColor_ = MagnetColor::None;
  bool isOnHisWay_ = false;  // to the square of that colour
  KnightStatusType shown_ = KnightStatusType::Nothing;
  engine::Sequence changeColorCo_;
};

// The tones in which colours are laid on pale paper.
engine::Color ToneOf(MagnetColor color);

}  // namespace game
