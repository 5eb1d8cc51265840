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

// The names that data may write for a value: those of an enumeration, and none for all other types.
template <class M> std::span<const EnumName> MembersOf() {
  if constexpr (NamedEnum<M>) return Names(M{});
  else return {};
}

// How values of one C++ type are read, written and copied: the same for all fields that hold one.
struct ValueKind {
  void (*read)(const Data&, void* value, Reading&);
  Data (*write)(const void* value);
  void (*copy)(const void* from, void* to, Copying&);
  std::span<const EnumName> (*members)();
};
template <class M> constexpr ValueKind kValueKind = {
    [](const Data& data, void* value, Reading& reading) { ReadValue(data, *static_cast<M*>(value), reading); },
    [](const void* value) { return WriteValue(*static_cast<const M*>(value)); },
    [](const void* from, void* to, Copying& copying) {
      CopyValue(*static_cast<const M*>(from), *static_cast<M*>(to), copying);
    },
    MembersOf<M>};

// What the engine knows of a class that describes itself: its fields by name, its operations that data may call,
// and, for components, how to make one. Scene data, clones, saved records and the debug view all go through it.
class Type {
 public:
  struct Field {
    std::string name;
    std::function<void(const Data&, void* object, Reading&)> read;
    std::function<Data(const void* object)> write;
    std::function<void(const void* from, void* to, Copying&)> copy;
    std::span<const EnumName> (*members)();
  };
  struct Operation {
    std::string name;
    // Without an object it only reports what is wrong with the arguments.
    std::function<void(void* object, const Data::List& arguments, Reading&)> run;
  };

  explicit Type(void (*describe)(Type&));
  ~Type();

  std::string name;
  std::vector<Field> fields;
  std::vector<Operation> operations;
  std::function<Component*()> make;    // only for components
  std::function<void*(Component*)> cast;
  bool frames = false, steps = false;  // whether it does anything every frame, every physics step

  const Field* FindField(const std::string& name) const;
  const Operation* FindOperation(const std::string& name) const;

  void Add(Field field);
  // A member that lies so many bytes into each object.
  void AddMember(const char* name, std::ptrdiff_t at, const ValueKind& kind);
  // An operation that takes so many arguments. What is wrongly called does nothing.
  void AddOperation(Operation operation, size_t takes);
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
    type_.Inherit(TypeOf<B>(), Within(static_cast<B*>(Anywhere())));
  }

  // A member that data may set.
  template <class C, class M> void Field(const char* name, M C::*member) {
    type_.AddMember(name, Within(&(Anywhere()->*member)), kValueKind<M>);
  }
  // A value behind a pair of functions.
  template <class C, class G, class D, class S> void Field(const char* name, G (C::*get)() const, void (D::*set)(S)) {
    using Value = std::decay_t<S>;
    type_.Add({name,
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
        },
        MembersOf<Value>});
  }
  // An operation that taps, buttons, clips and other data may call.
  template <class C, class R, class... A> void Operation(const char* name, R (C::*operation)(A...)) {
    auto run = [=](void* object, const Data::List& arguments, Reading& call) {
      std::tuple<std::decay_t<A>...> values;
      size_t i = 0;
      std::apply([&](auto&... value) { (ReadArgument(arguments, i++, value, call), ...); }, values);
      call.Finish();
      if (object && !call.problems())
        std::apply([&](auto&... value) { (static_cast<T*>(object)->*operation)(value...); }, values);
    };
    type_.AddOperation({name, run}, sizeof...(A));
  }

 private:
  template <class V> static void ReadArgument(const Data::List& arguments, size_t i, V& value, Reading& reading) {
    if (i < arguments.size()) ReadValue(arguments[i], value, reading);
  }
  // Where in an object something lies is the same for all of a class, so any address will do to find it out.
  static T* Anywhere() { return reinterpret_cast<T*>(std::uintptr_t(1 << 16)); }
  static std::ptrdiff_t Within(const void* part) {
    return static_cast<const char*>(part) - reinterpret_cast<const char*>(Anywhere());
  }
  Type& type_;
};

// Components add here how they are made (see Component.h); records need nothing more.
inline void DescribeClass(const void*, Type&) {}

template <class T> Type& TypeSlot() {
  static Type type([](Type& type) {
    Describer<T> describer(type);
    T::Describe(describer);
    DescribeClass(static_cast<T*>(nullptr), type);
  });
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
