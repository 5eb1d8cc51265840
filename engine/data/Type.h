#pragma once
#include <functional>
#include <string>
#include <vector>

#include "engine/data/Convert.h"
#include "engine/data/Describe.h"

namespace engine {

class Component;
class Type;
template <class T> const Type& TypeOf();

// What the engine knows of a class that describes itself: its fields by name, its operations that data may call,
// and, for components, how to make one. Scene data, clones, saved records and the debug view all go through it.
class Type {
 public:
  struct Field {
    std::string name;
    std::function<void(const Data&, void* object, Reading&)> read;
    std::function<Data(const void* object)> write;
    std::function<void(const void* from, void* to, Copying&)> copy;
  };
  struct Operation {
    std::string name;
    // Without an object it only reports what is wrong with the arguments.
    std::function<void(void* object, const Data::List& arguments, Reading&)> run;
  };

  std::string name;
  std::vector<Field> fields;
  std::vector<Operation> operations;
  std::function<Component*()> make;    // only for components
  std::function<void*(Component*)> cast;
  bool frames = false, steps = false;  // whether it does anything every frame, every physics step

  const Field* FindField(const std::string& name) const;
  const Operation* FindOperation(const std::string& name) const;

  // Takes over all that is known of a class from which this one is derived. It lies so many bytes into each object.
  void Inherit(const Type& base, std::ptrdiff_t within);

  // Fills the fields that the data names and leaves the others; a name that it doesn't know is a problem.
  void Read(const Data& data, void* object, Reading& reading) const;
  Data Write(const void* object) const;

  // The component class that data calls so.
  static const Type* Named(const std::string& name);
  static const std::vector<const Type*>& All();

  // Called before `main`, by `Known`.
  static void Register(Type& type, const std::string& name);
};

// The visitor that `Describe` gets.
template <class T> class Describer {
 public:
  using Self = T;
  explicit Describer(Type& type) : type_(type) {}

  // All that a base class says of itself, compiled once for all that are derived from it.
  template <class B> void Base() {
    constexpr std::uintptr_t kAnywhere = 1 << 16;
    auto* whole = reinterpret_cast<T*>(kAnywhere);
    auto base = reinterpret_cast<std::uintptr_t>(static_cast<B*>(whole));
    type_.Inherit(TypeOf<B>(), std::ptrdiff_t(base - kAnywhere));
  }

  // A member that data may set.
  template <class C, class M> void Field(const char* name, M C::*member) {
    type_.fields.push_back({name,
        [=](const Data& data, void* object, Reading& reading) {
          ReadValue(data, static_cast<T*>(object)->*member, reading);
        },
        [=](const void* object) { return WriteValue(static_cast<const T*>(object)->*member); },
        [=](const void* from, void* to, Copying& copying) {
          CopyValue(static_cast<const T*>(from)->*member, static_cast<T*>(to)->*member, copying);
        }});
  }
  // A value behind a pair of functions.
  template <class C, class G, class D, class S> void Field(const char* name, G (C::*get)() const, void (D::*set)(S)) {
    using Value = std::decay_t<S>;
    type_.fields.push_back({name,
        [=](const Data& data, void* object, Reading& reading) {
          Value value{(static_cast<T*>(object)->*get)()};
          ReadValue(data, value, reading);
          (static_cast<T*>(object)->*set)(value);
        },
        [=](const void* object) { return WriteValue<Value>((static_cast<const T*>(object)->*get)()); },
        [=](const void* from, void* to, Copying& copying) {
          Value value{};
          CopyValue<Value>((static_cast<const T*>(from)->*get)(), value, copying);
          (static_cast<T*>(to)->*set)(value);
        }});
  }
  // An operation that taps, buttons, clips and other data may call. What is wrongly called does nothing.
  template <class C, class R, class... A> void Operation(const char* name, R (C::*operation)(A...)) {
    type_.operations.push_back({name, [=](void* object, const Data::List& arguments, Reading& reading) {
      Reading call = reading.Within();
      if (size_t given = arguments.size(); given != sizeof...(A))
        call.Problem("takes " + std::to_string(sizeof...(A)) + " constants, not " + std::to_string(given));
      std::tuple<std::decay_t<A>...> values;
      size_t i = 0;
      std::apply([&](auto&... value) { (ReadArgument(arguments, i++, value, call), ...); }, values);
      call.Finish();
      if (object && !call.problems())
        std::apply([&](auto&... value) { (static_cast<T*>(object)->*operation)(value...); }, values);
    }});
  }

 private:
  template <class V> static void ReadArgument(const Data::List& arguments, size_t i, V& value, Reading& reading) {
    if (i < arguments.size()) ReadValue(arguments[i], value, reading);
  }
  Type& type_;
};

// Components add here how they are made (see Component.h); records need nothing more.
inline void DescribeClass(const void*, Type&) {}

template <class T> Type& TypeSlot() {
  static Type type = [] {
    Type made;
    Describer<T> describer(made);
    T::Describe(describer);
    DescribeClass(static_cast<T*>(nullptr), made);
    return made;
  }();
  return type;
}
// The type of a class that describes itself.
template <class T> const Type& TypeOf() { return TypeSlot<T>(); }

// Lets data name a component class. One line beside the class's code: static const Known<Door> known("Door");
template <class T> struct Known {
  explicit Known(const char* name) { Type::Register(TypeSlot<T>(), name); }
};

// Records in data: a table of the fields that the class describes.
template <class T> requires Described<T> struct Convert<T> {
  static void Read(const Data& data, T& value, Reading& reading) { TypeOf<T>().Read(data, &value, reading); }
  static Data Write(const T& value) { return TypeOf<T>().Write(&value); }
  static void Copy(const T& from, T& to, Copying& copying) {
    for (auto& field : TypeOf<T>().fields) field.copy(&from, &to, copying);
  }
};

}  // namespace engine
