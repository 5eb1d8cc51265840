#pragma once
#include <deque>
#include <memory>
#include <string>

#include "engine/objects/Object.h"
#include "engine/scenes/Preparation.h"

namespace engine {

// Something that was asked for by address. It is always settled in the end; a failure leaves `object` empty.
struct Arrival {
  std::string address;
  bool settled = false;
  Ref<Object> object;
};

// Loads characters and monsters by address while the game goes on. An address is the name of one prefab:
// "Joe" is `content/<area>/Joe.prefab.lua`.
class Addresses {
 public:
  // The object appears, without a parent, at the start of a later frame, in the order of the requests.
  static std::shared_ptr<const Arrival> Create(const std::string& address);
  // Ends an object that came by address; a second call does nothing.
  static void Release(Ref<Object> object);
  static bool Exists(const std::string& address);

  // The frame calls this after scenes have begun.
  void Begin();

 private:
  struct Request { std::shared_ptr<Arrival> arrival; Preparation preparation; };
  std::deque<Request> requests_;
};

}  // namespace engine
