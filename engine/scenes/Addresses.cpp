#include "engine/scenes/Addresses.h"

#include "engine/core/Files.h"
#include "engine/core/Log.h"
#include "engine/objects/Blueprint.h"

namespace engine {

std::shared_ptr<const Arrival> Addresses::Create(const std::string& address) {
  auto arrival = std::make_shared<Arrival>();
  arrival->address = address;
  std::string file = Files::Named(address + ".prefab.lua");
  if (file.empty()) {
    Log::Error("Nothing has the address \"", address, "\"");
    arrival->settled = true;
  } else {
    Use<Addresses>().requests_.push_back({arrival, Preparation(file)});
  }
  return arrival;
}

void Addresses::Release(Ref<Object> object) { Destroy(object); }
bool Addresses::Exists(const std::string& address) { return !Files::Named(address + ".prefab.lua").empty(); }

void Addresses::Begin() {
  while (!requests_.empty() && requests_.front().preparation.IsReady()) {
    Request request = std::move(requests_.front());
    requests_.pop_front();
    if (request.preparation.Result())
      request.arrival->object = Blueprint::Build(request.preparation.Result(), request.preparation.File());
    request.arrival->settled = true;
  }
}

}  // namespace engine
