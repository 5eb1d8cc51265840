#pragma once
#include <functional>
#include <map>
#include <string>
#include <vector>

#include "engine/core/Event.h"
#include "engine/input/PointerHandler.h"
#include "engine/objects/Component.h"

namespace engine {

enum class Phase { Started, Performed, Cancelled };
enum class Device { Touch, Mouse, Keys, Pad };

// What an action says to its handlers. Buttons have a value of 1 while they are down.
struct ActionEvent {
  Phase phase = Phase::Performed;
  Vec2 value;
};

// Something that the player can ask for by key or pad: "Click", "OpenMenu". Actions and their first bindings are data
// (`input.lua`); a binding is the name of a key ("Return") or of a pad button ("pad:a").
class Action : public Referable {
 public:
  struct Binding { std::string path, first; int direction = 0; };  // direction 1 to 4: up, down, left, right of a vector

  std::string map, name;
  bool isVector = false;
  std::vector<Binding> bindings;

  // A handler that answers true has acted: the press does nothing else. Attaching one twice attaches it once.
  template <class T> void Subscribe(T* owner, bool (T::*handler)(const ActionEvent&)) {
    Unsubscribe(owner, handler);
    handlers_.push_back({Ref<Referable>(owner), KeyOf(handler), [=](const ActionEvent& e) { return (owner->*handler)(e); }});
  }
  template <class T> void Unsubscribe(T* owner, bool (T::*handler)(const ActionEvent&)) {
    std::erase_if(handlers_, [&](auto& h) { return !h.owner || (h.owner == Ref<Referable>(owner) && h.key == KeyOf(handler)); });
  }
  Vec2 Value() const { return value_; }

 private:
  friend class Input;
  struct Handler { Ref<Referable> owner; std::string key; std::function<bool(const ActionEvent&)> call; };
  template <class M> static std::string KeyOf(M member) { return {reinterpret_cast<const char*>(&member), sizeof(member)}; }
  std::vector<Handler> handlers_;
  Vec2 value_;
};

// Everything the player does with hands: keys, pads, mouse and fingers. Real and played events take the same way.
class Input : public Referable {
 public:
  Input();

  static Action& Get(const std::string& map, const std::string& action);
  static void SetMapEnabled(const std::string& map, bool enabled);
  static bool IsMapEnabled(const std::string& map);

  // The first finger or the mouse. `pressed` and `released` hold for one frame each, never for the same one.
  struct Pointer { Vec2 position; bool held = false, pressed = false, released = false; };
  static const Pointer& MainPointer();

  // Where pointers may land: canvases and the world. The highest order is asked first; the answer is the component
  // (a `PointerHandler`) under the point, or null to let it through.
  using Surface = std::function<Ref<Component>(Vec2 screen)>;
  static void AddSurface(int order, Surface surface);

  // The kind of device that was used last, and the news of a change; hints on the screen follow it.
  static Device CurrentDevice();
  static Event<Device>& DeviceChanged();

  // The next key or button pressed becomes the binding; Escape leaves it as it was. Then `done` is called.
  static void Rebind(Action& action, size_t binding, std::function<void()> done);
  static void CancelRebind();
  // All changed bindings as text, and back. An unreadable text changes nothing.
  static std::string Overrides();
  static void SetOverrides(const std::string& text);
  static void ResetBindings();
  // What the player reads for a binding: the letter that the keyboard's layout has there.
  static std::string DisplayName(const std::string& path);

  // True once the window was closed.
  static bool WantsToQuit();
  // Lines typed by the player while someone listens, for text fields. (Raised with UTF-8 text.)
  static Event<const std::string&>& Typed();

  // The frame calls this in its second phase.
  void Step();

 private:
  struct Finger { long id = 0, touch = 0; Ref<Component> target, hover; Vec2 at; bool down = false; };
  // A handler that a press will reach; fixed before the first is called.
  struct Reached { Ref<Action> action; size_t handler; Vec2 value; bool isNew; };

  void Button(const std::string& path, bool down);
  void Change(const std::string& path, bool down);
  bool Bind(const std::string& path);
  void Move(Finger& finger, Vec2 to);
  void Press(Finger& finger, Vec2 at);
  void Release(Finger& finger);
  void DropHidden();
  Ref<Component> Under(Vec2 screen) const;
  Finger& FingerOf(long id);
  void SetDevice(Device device);
  friend struct InputEvents;

  std::vector<std::unique_ptr<Action>> actions_;
  std::map<std::string, bool> maps_;
  std::vector<std::pair<int, Surface>> surfaces_;
  std::vector<Finger> fingers_;
  std::map<std::string, bool> down_;
  Pointer pointer_;
  bool lateRelease_ = false, quit_ = false;
  Device device_ = Device::Mouse;
  Event<Device> deviceChanged_;
  Event<const std::string&> typed_;
  Ref<Action> rebinding_;
  size_t rebindingIndex_ = 0;
  std::function<void()> rebound_;
};

}  // namespace engine
