/*
 * Keeps handlers in the order of subscription. Removal only empties a handler's owner; `Tidy`
 * erases such entries once no call is going on, because a running call goes through the list by
 * index.
 */
#include "engine/core/Event.h"

namespace engine {

void Listeners::Add(Handler handler) {
  if (!Find(handler)) handlers_.push_back(std::move(handler));
}

void Listeners::Remove(const Handler& handler) {
  if (Handler* found = Find(handler)) found->owner = nullptr;
  Tidy();
}

void Listeners::Unsubscribe(const Referable* owner) {
  for (auto& handler : handlers_)
    if (handler.owner == owner) handler.owner = nullptr;
  Tidy();
}

void Listeners::Clear() {
  for (auto& handler : handlers_) handler.owner = nullptr;
  Tidy();
}

bool Listeners::IsHeard() const {
  return std::any_of(handlers_.begin(), handlers_.end(), [](const Handler& handler) { return bool(handler.owner); });
}

// Functions that are no members are never the same.
Listeners::Handler* Listeners::Find(const Handler& wanted) {
  for (auto& handler : handlers_) {
    if (!handler.owner || handler.owner != wanted.owner || handler.function || wanted.function) continue;
    // Comparing all the bytes works because `Member` copies the pointer into a zeroed array, so
    // what lies beyond it is equal too.
    bool isSame = handler.self == wanted.self && !std::memcmp(handler.member, wanted.member, sizeof(wanted.member));
    if (isSame) return &handler;
  }
  return nullptr;
}

void Listeners::Tidy() {
  if (depth_ == 0) std::erase_if(handlers_, [](const Handler& handler) { return !handler.owner; });
}

}  // namespace engine
