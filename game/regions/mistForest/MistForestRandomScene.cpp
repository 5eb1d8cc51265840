/*
 * Builds a random backdrop from things that are lent out and later taken back. OnStart notes where
 * the slots and nearer trees stand, then RandomScene takes everything home, shifts the rows, fills
 * the slots from the stock and shows some of the nearer trees. Whether a thing is active is the
 * only record of its being out, so lending and taking back must both keep that state right.
 */
#include "game/regions/mistForest/MistForestRandomScene.h"

#include <algorithm>

#include "engine/core/Log.h"
#include "engine/core/Random.h"
#include "engine/graphics/SpriteRenderer.h"

using namespace engine;

namespace game {
namespace {

const Known<MistForestPrefabSingleton> knownStock("MistForestPrefabSingleton");
const Known<MistForestRandomScene> knownScene("MistForestRandomScene");

constexpr size_t kInFront = 3;

std::vector<float> PlacesOf(const MistForestRandomScene::Objects& trees) {
  std::vector<float> places;
  for (auto& tree : trees) places.push_back(tree->transform.LocalPosition().x);
  return places;
}

void PlaceBeside(const Ref<Object>& tree, float x) {
  Vec3 place = tree->transform.LocalPosition();
  tree->transform.SetLocalPosition({x, place.y, place.z});
}

void Borrow(const Ref<Object>& thing, const Ref<Object>& slot) {
  if (!thing) return;
  thing->SetParent(slot);
  // The thing may have stood elsewhere before; a zero local position puts it exactly on its new
  // slot.
  thing->transform.SetLocalPosition({});
}

// So many of them, whichever.
void ShowSome(MistForestRandomScene::Objects trees, int count) {
  // Each round draws one tree and removes it from the list, which is a copy, so the caller's row
  // stays whole. The last count trees drawn are shown: with three trees and a count of 2, the
  // first drawn is hidden and the next two appear. A count above the size shows them all.
  for (int left = int(trees.size()); left > 0; --left) {
    int which = Random::Int(0, left);
    trees[size_t(which)]->SetActive(left <= count);
    trees.erase(trees.begin() + which);
  }
}

}  // namespace

Ref<Object> MistForestPrefabSingleton::Lend(const std::vector<Ref<Object>>& things) {
  std::vector<Ref<Object>> atHome;
  for (auto& thing : things)
    if (!thing->IsActive()) atHome.push_back(thing);
  if (atHome.empty()) {
    Log::Error(object->Path(), " has nothing left to lend");
    return nullptr;
  }
  Ref<Object> lent = atHome[size_t(Random::Int(0, int(atHome.size())))];
  lent->SetActive(true);
  return lent;
}

Ref<Object> MistForestPrefabSingleton::GetBGLayer2Tree(bool isSortingLayerToFarest) {
  Ref<Object> tree = Lend(backgroundTreeArray);
  if (!tree) return tree;
  // Set in both cases, because a tree keeps the layer of its last loan.
  for (auto& sprite : tree->All<SpriteRenderer>())
    sprite->sortingLayer = isSortingLayerToFarest ? SortingLayer::FarestBG : SortingLayer::Default;
  return tree;
}

void MistForestPrefabSingleton::DespawnAll() {
  for (auto* things : {&backgroundTreeArray, &bgLayerPlantArray})
    for (auto& thing : *things) {
      thing->SetActive(false);
      thing->SetParent(object);
    }
}

void MistForestRandomScene::OnStart() {
  // Noted before the first shift. Each new scene reckons from these places, so the rows don't
  // wander off over repeated calls.
  BGLayer2TreeStartingPos = PlacesOf(BGLayer2Tree);
  BGLayer1TreeStartingPos = PlacesOf(BGLayer1Tree);
  RandomScene();
}

void MistForestRandomScene::RandomScene() {
  stock->DespawnAll();
  // One shift for a whole row keeps the distances between its trees.
  float front = Random::Float(-BGLayer2FrontTreeOffSet, BGLayer2FrontTreeOffSet);
  float back = Random::Float(-BGLayer2BackTreeOffSet, BGLayer2BackTreeOffSet);
  for (size_t i = 0; i < BGLayer2Tree.size(); ++i) {
    bool isBehind = i >= kInFront;
    PlaceBeside(BGLayer2Tree[i], BGLayer2TreeStartingPos[i] + (isBehind ? back : front));
    Borrow(stock->GetBGLayer2Tree(isBehind), BGLayer2Tree[i]);
  }
  for (auto& slot : BGLayer2Plant) Borrow(stock->GetBGLayer2Plant(), slot);
  RandomBgLayer1Tree();
}

// One to three in front, none to two behind.
void MistForestRandomScene::RandomBgLayer1Tree() {
  float aside = Random::Float(-BGLayer1TreeOffSet, BGLayer1TreeOffSet);
  for (size_t i = 0; i < BGLayer1Tree.size(); ++i) PlaceBeside(BGLayer1Tree[i], BGLayer1TreeStartingPos[i] + aside);
  // With fewer than three trees the front takes them all and the range behind is empty.
  auto behind = BGLayer1Tree.begin() + long(std::min(kInFront, BGLayer1Tree.size()));
  ShowSome({BGLayer1Tree.begin(), behind}, Random::Int(1, 4));
  ShowSome({behind, BGLayer1Tree.end()}, Random::Int(0, 3));
}

}  // namespace game
