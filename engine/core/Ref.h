#pragma once
#include <type_traits>
#include <utility>

namespace engine {

// What a `Ref` can point to. It knows how many point to it and tells them all when it is gone.
class Referable {
 public:
  Referable() : life_(new Life) {}
  Referable(const Referable&) : Referable() {}
  Referable& operator=(const Referable&) { return *this; }
  ~Referable() {
    Forget();
    Release(life_);
  }

  // Empties every `Ref` to this at once, before the memory goes.
  void Forget() { life_->alive = false; }

 private:
  template <class T> friend class Ref;
  struct Life { bool alive = true; int holders = 1; };
  static void Release(Life* life) { if (life && --life->holders == 0) delete life; }
  Life* life_;
};

// Points to something that others may destroy: it tests false from then on. Test it before `->`, and keep a
// `Ref`, never a pointer, from one frame to the next.
template <class T> class Ref {
 public:
  Ref() = default;
  Ref(std::nullptr_t) {}
  Ref(T* target) : target_(target), life_(target ? target->Referable::life_ : nullptr) { Hold(); }
  Ref(const Ref& o) : target_(o.target_), life_(o.life_) { Hold(); }
  Ref(Ref&& o) noexcept : target_(o.target_), life_(o.life_) { o.target_ = nullptr, o.life_ = nullptr; }
  template <class U> requires std::is_convertible_v<U*, T*>
  Ref(const Ref<U>& o) : Ref(o.Get()) {}
  ~Ref() { Referable::Release(life_); }
  Ref& operator=(Ref o) noexcept {
    std::swap(target_, o.target_);
    std::swap(life_, o.life_);
    return *this;
  }

  explicit operator bool() const { return life_ && life_->alive; }
  T* Get() const { return *this ? target_ : nullptr; }
  T* operator->() const { return Get(); }
  T& operator*() const { return *Get(); }
  template <class U> bool operator==(const Ref<U>& o) const { return Get() == o.Get(); }
  bool operator==(const T* o) const { return Get() == o; }
  bool operator==(std::nullptr_t) const { return !*this; }

 private:
  void Hold() { if (life_) ++life_->holders; }
  T* target_ = nullptr;
  Referable::Life* life_ = nullptr;
};

}  // namespace engine
