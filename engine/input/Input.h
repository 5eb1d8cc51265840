#pragma once
#include <string>
#include <vector>

#include "engine/input/Bindings.h"
#include "engine/input/Pointers.h"

namespace engine {

enum class Device { Touch, Mouse, Keys, Pad };

// Everything the player does with hands: keys, pads, mouse and fingers. Devices and played scripts push what happens;
// the second phase of the next frame delivers it in that order.
class Input : public Referable {
 public:
  Input();

  static Action& Get(const std::string& map, const std::string& action);
  static void SetMapEnabled(const std::string& map, bool enabled);

  // The first finger or the mouse.
  using Pointer = Pointers::Main;
  static const Pointer& MainPointer();
  using Surface = Pointers::Surface;
  static void AddSurface(int order, Surface surface);

  // The kind of device that was used last, and the news of a change; hints on the screen follow it.
  static Device CurrentDevice();
  static Event<Device>& DeviceChanged();
  // Whether he has keys or a pad in his hands, so that nothing on the screen is pointed at.
  static bool IsByKeys() { return CurrentDevice() == Device::Keys || CurrentDevice() == Device::Pad; }

  // The next key pressed becomes the binding, on a pad's binding the next button. An action of the same map that had the
  // key gets the old one, so that no key does two things. A key of an action that `stays` leaves everything as it was.
  // Then `done` is called, with the key that was refused.
  static void Rebind(Action& action, size_t binding, Bindings::Rebound done);
  static void CancelRebind();
  static bool IsRebinding();
  // All changed bindings as text, and back. An unreadable line changes nothing.
  static std::string Overrides();
  static void SetOverrides(const std::string& text);
  static void ResetBindings();
  // Raised whenever some binding is another one: labels that name keys listen.
  static Event<>& BindingsChanged();
  // What the player reads for a binding: the letter that the keyboard's layout has there.
  static std::string DisplayName(const std::string& path);
  // The same for the first binding of an action that the device in use has; empty when there is none.
  static std::string DisplayName(const Action& action);

  // Lines typed by the player while someone listens, for text fields. (Raised with UTF-8 text.)
  static Event<const std::string&>& Typed();

  // What devices report. Keys, pad buttons and the mouse's second button go by their names ("Return", "pad:a",
  // "mouse:right"); fingers have numbers of their own, the mouse is `Pointers::kMouse`.
  static void PushButton(const std::string& path, bool down);
  enum class Touch { Down, Move, Up };
  static void PushPointer(Touch what, Vec2 screen, long finger = Pointers::kMouse);
  static void PushWheel(float steps);
  // Whatever is held is let go, as when the player turns to another window.
  static void PushLoss();

  // The frame calls this in its second phase.
  void Step();
  // Takes what the system reports; only a game that rests has to ask.
  static void Listen();

 private:
  struct Happening {
    enum Kind { Button, Pointer, Wheel, Loss } kind;
    std::string path;
    bool down = false;
    Touch touch = Touch::Move;
    Vec2 at;
    long finger = 0;
    float steps = 0;
    bool Same(const Happening& o) const { return kind == o.kind && path == o.path && finger == o.finger; }
    bool IsEnd() const { return kind == Button ? !down : kind == Pointer && touch == Touch::Up; }
    bool IsBegin() const { return kind == Button ? down : kind == Pointer && touch == Touch::Down; }
  };
  void Deliver(const Happening& happening);
  void Point(const Happening& happening);
  void SetDevice(Device device);

  std::vector<Happening> queue_, today_;
  Device device_ = Device::Mouse;
  Vec2 restsAt_;  // where the mouse lay when a key, a pad or a finger was last used
  Event<Device> deviceChanged_;
  Event<const std::string&> typed_;
};

}  // namespace engine
