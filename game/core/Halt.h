#pragma once
#include <type_traits>

namespace game {

// Something that several may ask for at once, each for a reason of his own. It holds until the last of them lets go, so
// that nobody ends what another began:
//   player.isOnBusy.Set(Busy::card, true);
// A plain `isOnBusy = true` gives the first reason, `Busy::scene`.
template <class Reason> class Halt {
 public:
  void Set(Reason reason, bool isOn) {
    unsigned bit = 1u << unsigned(reason);
    reasons_ = isOn ? reasons_ | bit : reasons_ & ~bit;
  }
  bool Is(Reason reason) const { return reasons_ >> unsigned(reason) & 1; }
  void Clear() { reasons_ = 0; }

  // Only a real yes or no, so that no number slips in.
  template <class T> requires std::is_same_v<T, bool> Halt& operator=(T isOn) {
    Set(Reason{}, isOn);
    return *this;
  }
  operator bool() const { return reasons_ != 0; }

 private:
  unsigned reasons_ = 0;
};

}  // namespace game
