#pragma once
#include <vector>

#include "engine/particles/ParticleSystem.h"
#include "engine/slicing/DestructibleSprite.h"
#include "game/core/UILogicBase.h"
#include "game/minions/RoomGhosts.h"

namespace game {

// Who sits at the table of one murder room. The first who is struck counts; the others can't be cut from then on.
class MurderRooms : public engine::Component {
 public:
  enum class ShadowType { None, Killer, Monk, Innocent };
  // Broadcast when somebody has been struck.
  struct MurderRoomEnum { ShadowType shadowType = ShadowType::None; engine::Vec3 place; };

  void SetIndestructibleSprite(bool isIndestructible);
  // Called by the blade, with what he was: "Killer".
  void Strike(ShadowType who, const std::string& figure);

  template <class V> static void Describe(V& v) {
    FIELDS(onStruck, otherCut);
    OPERATIONS(Strike);
  }

 private:
  void CutAgain(const engine::Ref<engine::Object>& figure);

  engine::Calls onStruck;  // what else happens at that moment
  // Somebody else strikes at the same moment: from where to where, seen from the figure's feet.
  std::vector<engine::Vec2> otherCut;
  bool isDone = false;
};
inline std::span<const engine::EnumName> Names(MurderRooms::ShadowType) {
  static constexpr engine::EnumName all[] = {{"None", 0}, {"Killer", 1}, {"Monk", 2}, {"Innocent", 3}};
  return all;
}

// One room behind the other, all before the same eye: doors open, the next one comes, and the old one leaves past the
// ears.
class UILogicJapaneseMurderRoom : public UILogicBase {
 public:
  static constexpr int kEndRoom = 6;

  // To the room of that number: 1 to 5 are the murder rooms.
  void MoveToRoom(int number);
  // A rope keeps the player in as long as nobody may come.
  void SetBoundActive(bool isActive);
  // The sign on the wall: somebody has been struck who will be missed, or should be.
  void ShowWallSignOn();
  void ShowWallSignOff();
  void PlayEnchance(engine::Vec3 place);
  void BigFootAttack() { bigFoot->Attack(); }
  // Who has been beaten hangs there as a picture, the others stand about.
  void SetTheEndRoom(int ghostKilled);

  template <class V> static void Describe(V& v) {
    FIELDS(rooms, bound, enchanceParticle, bigFoot, standing, paintings);
  }

 private:
  using Part = engine::Ref<engine::Object>;
  void DrawSign(float from, float to, double delay);

  std::vector<Part> rooms;  // the first one is where the player comes in
  Part bound;
  engine::Ref<engine::ParticleSystem> enchanceParticle;
  engine::Ref<GhostBigFoot> bigFoot;
  std::vector<Part> standing, paintings;  // in the order in which they are met
  int current_ = 0;
};

}  // namespace game
