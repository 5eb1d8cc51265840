/*
 * Reads, checks, runs, writes and copies the calls that data asks for. ReadCall splits a call into
 * path, component, operation and arguments, and puts off the search for its target until the
 * objects are built; CheckCall then tries it out, so mistakes show at loading. Running looks the
 * component up anew each time through FindComponent, so a component added or removed meanwhile is
 * taken into account.
 */
#include "engine/objects/Calls.h"

#include "engine/core/Log.h"

namespace engine {
namespace {

// Without a class it is the first component that knows the operation.
Component* FindComponent(Object& object, const std::string& name, const std::string& operation) {
  // Searches the object itself, then depth first below it, hidden objects included.
  for (auto& component : object.All<Component>())
    if (name.empty() ? component->GetType().FindOperation(operation) != nullptr : component->GetType().name == name)
      return component.Get();
  return nullptr;
}

// Tells an operation from an object's path: "Door.Open" is one, while "Castle/Door.Open" has a
// slash and "door.open" a small first letter.
bool IsOperation(const std::string& text) {
  size_t dot = text.find('.');
  return dot != text.npos && text.find('/') == text.npos && !text.empty() &&
         isupper(static_cast<unsigned char>(text[0]));
}

void CheckCall(const Call& call, Reading& reading) {
  // A missing target has been reported by the step that looked for it.
  if (!call.target) return;
  Component* component = FindComponent(*call.target, call.component, call.operation);
  if (!component)
    return reading.Problem("finds no component " + call.component + " on \"" + call.target->Path() + "\"");
  auto* operation = component->GetType().FindOperation(call.operation);
  // With null in place of a component, the operation has only the arguments and the reading to
  // work on.
  if (operation) operation->run(nullptr, call.arguments, reading);
  else reading.Problem(call.component + " has no operation " + call.operation);
}

}  // namespace

bool RunOperation(Object& object, const std::string& component, const std::string& operation,
                  const Data::List& arguments) {
  Component* found = FindComponent(object, component, operation);
  auto* run = found ? found->GetType().FindOperation(operation) : nullptr;
  if (!run) {
    Log::Warning("There is no ", component, ".", operation, " on ", object.Path());
    return false;
  }
  Reading reading(object.Path());
  auto scope = reading.In(component + "." + operation);
  run->run(found->GetType().cast(found), arguments, reading);
  // True means that the operation was found; problems with its arguments go to `reading` and don't
  // change the result.
  return true;
}

void Calls::Run() const {
  // A call may destroy whoever holds the list.
  for (auto calls = calls_; auto& call : calls)
    if (call.target) RunOperation(*call.target, call.component, call.operation, call.arguments);
}

static void ReadCall(const Data& data, Call& call, Reading& reading) {
  // call("Door", "Lamp.Light", 2) gives the path "Door", the component "Lamp", the operation
  // "Light" and the arguments { 2 }. A first part that is an operation itself leaves the path
  // empty, and the owner stays the target.
  Data::List parts = data["call"].Items();
  std::string path;
  if (parts.size() > 1 && !IsOperation(parts[0].Text())) {
    path = parts[0].Text();
    parts.erase(parts.begin());
  }
  if (parts.empty() || !IsOperation(parts[0].Text())) return reading.Problem("is no call(\"Component.Operation\")");
  const std::string& name = parts[0].Text();
  call.component = name.substr(0, name.find('.')), call.operation = name.substr(name.find('.') + 1);
  call.arguments.assign(parts.begin() + 1, parts.end());
  call.target = reading.owner;
  // The object named may come later in the data, so it is looked up at the end, starting from the
  // owner. `path` is captured by value because it is gone by then.
  reading.Later([&call, path](Reading& r) {
    if (!path.empty() && call.target) call.target = Resolve(path, call.target.Get());
    if (!call.target) r.Problem("finds no object \"" + path + "\"");
    CheckCall(call, r);
  });
}

void Convert<Calls>::Read(const Data& data, Calls& value, Reading& reading) {
  if (!data.IsTable() || (!data["call"] && !data.Named().empty()))
    return reading.Problem("is no call(\"Component.Operation\")");
  Data::List list = data["call"] ? Data::List{data} : data.Items();
  // Sized once and never grown while reading: the steps put off hold references to these elements,
  // which a growing vector would move.
  value.calls_ = std::vector<Call>(list.size());
  for (size_t i = 0; i < list.size(); ++i) ReadCall(list[i], value.calls_[i], reading);
}

Data Convert<Calls>::Write(const Calls& value) {
  Data list = Data::Table();
  for (auto& call : value.calls_) {
    Data parts = Data::Table(), one = Data::Table();
    if (call.target) parts.Add(call.target->Path());
    parts.Add(call.component + "." + call.operation);
    for (auto& argument : call.arguments) parts.Add(argument);
    one.Set("call", parts);
    list.Add(one);
  }
  return list;
}

void Convert<Calls>::Copy(const Calls& from, Calls& to, Copying& copying) {
  to = from;
  // The source is a copy of its own, since the target is read and overwritten in the same place.
  for (auto& call : to.calls_) CopyValue<Ref<Object>>(Ref<Object>(call.target), call.target, copying);
}

}  // namespace engine
