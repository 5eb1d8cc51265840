#pragma once
#include <vector>

#include "engine/objects/Component.h"

namespace game {

// The trees and plants from which the maze is put together. Those that are hidden are at home and can be lent; the
// others stand in a slot of the backdrop until all are taken back.
class MistForestPrefabSingleton : public engine::Component {
 public:
  std::vector<engine::Ref<engine::Object>> backgroundTreeArray, bgLayerPlantArray;

  // One that is at home, by chance; nothing when all are out.
  engine::Ref<engine::Object> GetBGLayer2Tree(bool isSortingLayerToFarest);
  engine::Ref<engine::Object> GetBGLayer2Plant() { return Lend(bgLayerPlantArray); }
  void DespawnAll();

  template <class V> static void Describe(V& v) { FIELDS(backgroundTreeArray, bgLayerPlantArray); }

 private:
  engine::Ref<engine::Object> Lend(const std::vector<engine::Ref<engine::Object>>& things);
};

// A backdrop that is another one each time: trees and plants in its slots, and some of its own nearer trees.
class MistForestRandomScene : public engine::Component {
 public:
  using Objects = std::vector<engine::Ref<engine::Object>>;
  engine::Ref<MistForestPrefabSingleton> stock;
  // The first three of the trees stand in front, the others behind.
  Objects BGLayer2Tree, BGLayer2Plant, BGLayer1Tree;
  // How far each row may stand beside its place.
  float BGLayer2FrontTreeOffSet = 0, BGLayer2BackTreeOffSet = 0, BGLayer1TreeOffSet = 0;

  void OnStart() override;
  void RandomScene();

  template <class V> static void Describe(V& v) {
    FIELDS(stock, BGLayer2Tree, BGLayer2Plant, BGLayer1Tree);
    FIELDS(BGLayer2FrontTreeOffSet, BGLayer2BackTreeOffSet, BGLayer1TreeOffSet);
  }

 private:
  void RandomBgLayer1Tree();
  std::vector<float> BGLayer2TreeStartingPos, BGLayer1TreeStartingPos;  // beside the middle
};

}  // namespace game
