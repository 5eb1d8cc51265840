#pragma once
#include <cstring>
#include <functional>
#include <memory>
#include <vector>

#include "engine/core/Ref.h"

namespace engine {

// Calls everybody who asked for it, at once and in the order in which they asked. A handler may subscribe,
// unsubscribe, raise the event again or destroy any listener, itself included. An owner that is destroyed
// hears nothing more. Handlers are members of a `Referable` owner and may return anything.
template <class... Args> class Event {
 public:
  // Attaching the same operation of the same owner twice attaches it once.
  template <class T, class C, class R> void Subscribe(T* owner, R (C::*handler)(Args...)) {
    Handler h = Key(owner, handler);
    if (Find(h)) return;
    h.self = static_cast<C*>(owner);
    h.call = [](const Handler& h, Args... args) {
      R (C::*member)(Args...);
      std::memcpy(&member, h.member, sizeof(member));
      (static_cast<C*>(h.self)->*member)(args...);
    };
    handlers_.push_back(std::move(h));
  }
  // For a function that is no member; it goes with its owner or by `Unsubscribe(owner)`.
  template <class T> void Subscribe(T* owner, std::function<void(Args...)> handler) {
    Handler h;
    h.owner = Ref<Referable>(owner);
    h.function = std::make_shared<std::function<void(Args...)>>(std::move(handler));
    h.call = [](const Handler& h, Args... args) { (*h.function)(args...); };
    handlers_.push_back(std::move(h));
  }
  template <class T, class C, class R> void Unsubscribe(T* owner, R (C::*handler)(Args...)) {
    if (Handler* h = Find(Key(owner, handler))) h->owner = nullptr;
    Tidy();
  }
  template <class T> void Unsubscribe(T* owner) {
    for (auto& h : handlers_)
      if (h.owner == static_cast<Referable*>(owner)) h.owner = nullptr;
    Tidy();
  }
  void Clear() {
    for (auto& h : handlers_) h.owner = nullptr;
    Tidy();
  }

  // Those who come in during the call hear the next one.
  void operator()(Args... args) {
    ++depth_;
    for (size_t i = 0, count = handlers_.size(); i < count; ++i) {
      Handler h = handlers_[i];  // the list may grow meanwhile
      if (h.owner) h.call(h, args...);
    }
    --depth_;
    Tidy();
  }

 private:
  struct Handler {
    Ref<Referable> owner;
    void* self = nullptr;
    unsigned char member[16] = {};
    std::shared_ptr<std::function<void(Args...)>> function;
    void (*call)(const Handler&, Args...) = nullptr;
  };
  template <class T, class M> static Handler Key(T* owner, M member) {
    static_assert(sizeof(member) <= sizeof(Handler::member));
    Handler h;
    h.owner = Ref<Referable>(owner);
    std::memcpy(h.member, &member, sizeof(member));
    return h;
  }
  Handler* Find(const Handler& wanted) {
    for (auto& h : handlers_)
      if (h.owner && h.owner == wanted.owner && !h.function && !std::memcmp(h.member, wanted.member, sizeof(h.member)))
        return &h;
    return nullptr;
  }
  void Tidy() {
    if (depth_ == 0) std::erase_if(handlers_, [](const Handler& h) { return !h.owner; });
  }

  std::vector<Handler> handlers_;
  int depth_ = 0;
};

}  // namespace engine
