#pragma once
#include "engine/objects/References.h"

namespace engine {

// Something that data asks for: call("Door", "ChangeSceneObject.ChangeScene", "CastleHall"). Without an object it
// means the one that the call stands on, or below it.
struct Call {
  Ref<Object> target;
  std::string component, operation;
  Data::List arguments;
};

// A list of calls, run in the order written: what a tap, a button, an animation event or a talk's end does.
class Calls {
 public:
  bool Empty() const { return calls_.empty(); }
  void Run() const;
  const std::vector<Call>& All() const { return calls_; }

 private:
  friend struct Convert<Calls>;
  std::vector<Call> calls_;
};

// Runs "Component.Operation" of an object or of one below it; false, with a log line, when there is none.
bool RunOperation(Object& object, const std::string& component, const std::string& operation,
                  const Data::List& arguments = {});

template <> struct Convert<Calls> {
  static void Read(const Data& data, Calls& value, Reading& reading);
  static Data Write(const Calls& value);
  static void Copy(const Calls& from, Calls& to, Copying& copying);
};

}  // namespace engine
