#pragma once
#include <cstddef>
#include <vector>

namespace engine {

// The one place where long-lived parts of a running game are kept: the tweens, the mixer, the scene
// machine. Each is made when it is first asked for and goes with the `Services` object that `main` or a
// test owns, last made first. So nothing outlives a game, and two games in one process start alike.
class Services {
 public:
  Services();
  ~Services();
  Services(const Services&) = delete;

  // The one `T` of this game.
  template <class T> T& Get() {
    size_t slot = Slot<T>();
    if (!made_[slot]) Keep(slot, new T, [](void* service) { delete static_cast<T*>(service); });
    return *static_cast<T*>(made_[slot]);
  }
  // Ends the `T` of this game; the next call makes a new one.
  template <class T> void Drop() { Drop(Slot<T>()); }
  template <class T> bool Has() const { return made_[Slot<T>()]; }

  static Services& Current() { return *current_; }
  static bool Running() { return current_; }

 private:
  using End = void (*)(void* service);
  struct Made { size_t slot; End end; };
  static size_t NextSlot();
  template <class T> static size_t Slot() {
    static const size_t slot = NextSlot();
    return slot;
  }
  void Keep(size_t slot, void* service, End end);
  void Drop(size_t slot);

  static inline Services* current_ = nullptr;
  Services* before_ = nullptr;
  static constexpr size_t kMost = 1024;
  std::vector<void*> made_ = std::vector<void*>(kMost);  // never grows: background work reads it too
  std::vector<Made> order_;
};

// Short for the service of the game that runs now.
template <class T> T& Use() { return Services::Current().Get<T>(); }

}  // namespace engine
