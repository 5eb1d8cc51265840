#pragma once
#include <cstring>
#include <functional>
#include <memory>
#include <vector>

#include "engine/core/Ref.h"

namespace engine {

// Those who listen to one event, in the order in which they asked. This part is the same for all events; `Event` adds
// the types of what it tells.
class Listeners {
 public:
  // Ends what this owner has asked for.
  void Unsubscribe(const Referable* owner);
  void Clear();
  // Whether anybody listens now.
  bool IsHeard() const;

 protected:
  struct Handler {
    Ref<Referable> owner;
    void* self = nullptr;
    unsigned char member[16] = {};
    std::shared_ptr<void> function;
    void (*call)() = nullptr;  // `Event` casts it back to the function that it is
  };
  template <class M> static Handler Member(Referable* owner, void* self, M member) {
    static_assert(sizeof(member) <= sizeof(Handler::member));
    Handler handler{owner, self};
    std::memcpy(handler.member, &member, sizeof(member));
    return handler;
  }
  void Add(Handler handler);
  void Remove(const Handler& handler);
  // A copy, since the list may grow while it is gone through.
  Handler Turn(size_t i) const { return handlers_[i]; }

  // One call to all who listen now. Handlers that are removed meanwhile leave the list once no such call goes on.
  struct Calling {
    explicit Calling(Listeners& listeners) : all(listeners), count(all.handlers_.size()) { ++all.depth_; }
    ~Calling() {
      --all.depth_;
      all.Tidy();
    }
    Listeners& all;
    size_t count;
  };

 private:
  Handler* Find(const Handler& wanted);
  void Tidy();

  std::vector<Handler> handlers_;
  int depth_ = 0;
};

// Calls everybody who asked for it, at once and in the order in which they asked. A handler may subscribe,
// unsubscribe, raise the event again or destroy any listener, itself included. An owner that is destroyed
// hears nothing more. Handlers are members of a `Referable` owner and may return anything.
template <class... Args> class Event : public Listeners {
 public:
  // Attaching the same operation of the same owner twice attaches it once.
  template <class T, class C, class R> void Subscribe(T* owner, R (C::*handler)(Args...)) {
    Handler h = Member(owner, static_cast<C*>(owner), handler);
    h.call = Plain([](const Handler& h, Args... args) {
      R (C::*member)(Args...);
      std::memcpy(&member, h.member, sizeof(member));
      (static_cast<C*>(h.self)->*member)(args...);
    });
    Add(std::move(h));
  }
  // For a function that is no member; it goes with its owner or by `Unsubscribe(owner)`.
  template <class T> void Subscribe(T* owner, std::function<void(Args...)> handler) {
    using Function = std::function<void(Args...)>;
    Handler h{owner};
    h.function = std::make_shared<Function>(std::move(handler));
    h.call = Plain([](const Handler& h, Args... args) { (*static_cast<Function*>(h.function.get()))(args...); });
    Add(std::move(h));
  }
  using Listeners::Unsubscribe;
  template <class T, class C, class R> void Unsubscribe(T* owner, R (C::*handler)(Args...)) {
    Remove(Member(owner, static_cast<C*>(owner), handler));
  }

  // Those who come in during the call hear the next one.
  void operator()(Args... args) {
    Calling calling(*this);
    for (size_t i = 0; i < calling.count; ++i) {
      Handler h = Turn(i);
      if (h.owner) reinterpret_cast<Call>(h.call)(h, args...);
    }
  }

 private:
  using Call = void (*)(const Handler&, Args...);
  static auto Plain(Call call) { return reinterpret_cast<void (*)()>(call); }
};

}  // namespace engine
