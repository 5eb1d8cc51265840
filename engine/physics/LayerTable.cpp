/*
 * Reads which layers touch and which push each other from the files that end in `layers.lua`, and
 * gives the push row of a layer as a bit mask. All layers meet until a file says otherwise.
 */
#include "engine/core/Files.h"
#include "engine/data/LuaData.h"
#include "engine/physics/Contacts2D.h"

namespace engine {

static void ReadMasks(const Data& table, unsigned (&masks)[8], Reading& reading) {
  for (auto& [name, others] : table.Named()) {
    auto scope = reading.In(name);
    Layer layer{};
    if (!FromName(name, layer)) { reading.Problem("there is no such layer"); continue; }
    std::vector<Layer> list;
    ReadValue(others, list, reading);
    // Naming a layer replaces its row instead of adding to it, so an empty list means that it
    // meets none.
    masks[int(layer)] = 0;
    for (Layer other : list) masks[int(layer)] |= Layers(other);
  }
}

LayerTable::LayerTable() {
  std::fill_n(touch_, kLayers, kAllLayers);
  std::fill_n(push_, kLayers, kAllLayers);
  for (auto& file : Files::Ending("layers.lua")) {
    Data table = LoadLua(file);
    Reading reading(file);
    for (auto& [name, value] : table.Named())
      if (name != "touch" && name != "push") reading.Problem("knows no " + name + ", only touch and push");
    ReadMasks(table["touch"], touch_, reading);
    ReadMasks(table["push"], push_, reading);
  }
}

unsigned LayerTable::PushMask(Layer a) const {
  // If `a` pushes only layers 0 and 2, the result is 1 | 4 = 5.
  unsigned mask = 0;
  for (int b = 0; b < kLayers; ++b)
    if (Push(a, Layer(b))) mask |= 1u << b;
  return mask;
}

}  // namespace engine
