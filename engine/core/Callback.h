#pragma once
#include <cstring>
#include <functional>
#include <memory>
#include <string>

#include "engine/core/Ref.h"

namespace engine {

// Something to do later that can be kept, handed on and compared: an operation of an object, or any function. What
// belongs to a destroyed owner does nothing.
class Callback {
 public:
  Callback() = default;
  template <class T, class C, class R> Callback(T* owner, R (C::*operation)())
      : owner_(owner), owned_(true), key_(reinterpret_cast<const char*>(&operation), sizeof(operation)),
        call_(std::make_shared<std::function<void()>>([=] { (owner->*operation)(); })) {}
  // A plain function equals only its own copies.
  template <class F> requires std::is_invocable_v<F&> Callback(F function)
      : call_(std::make_shared<std::function<void()>>(std::move(function))) {}
  // One that goes with its owner.
  Callback(Referable* owner, std::function<void()> function)
      : owner_(owner), owned_(true), call_(std::make_shared<std::function<void()>>(std::move(function))) {}

  explicit operator bool() const { return call_ != nullptr; }
  void operator()() const {
    if (call_ && (!owned_ || owner_)) (*call_)();
  }
  bool operator==(const Callback& o) const {
    return key_.empty() ? call_ == o.call_ : owner_ == o.owner_ && key_ == o.key_;
  }

 private:
  Ref<Referable> owner_;
  bool owned_ = false;
  std::string key_;
  std::shared_ptr<const std::function<void()>> call_;
};

}  // namespace engine
