#include "engine/data/Type.h"

#include <algorithm>

namespace engine {

// All component classes of the program, from before `main` on; it never changes while a game runs.
struct Registry {
  std::vector<const Type*> types;
  static Registry& Get() { static Registry registry; return registry; }
};

template <class List> static auto FindNamed(const List& list, const std::string& name) {
  auto found = std::find_if(list.begin(), list.end(), [&](auto& entry) { return entry.name == name; });
  return found == list.end() ? nullptr : &*found;
}

const Type::Field* Type::FindField(const std::string& n) const { return FindNamed(fields, n); }
const Type::Operation* Type::FindOperation(const std::string& n) const { return FindNamed(operations, n); }

Type::Type(void (*describe)(Type&)) { describe(*this); }
Type::~Type() = default;

void Type::Add(Field field) { fields.push_back(std::move(field)); }

void Type::AddMember(const char* member, std::ptrdiff_t at, const ValueKind& kind) {
  Add({member,
      [=](const Data& data, void* object, Reading& reading) {
        kind.read(data, static_cast<char*>(object) + at, reading);
      },
      [=](const void* object) { return kind.write(static_cast<const char*>(object) + at); },
      [=](const void* from, void* to, Copying& copying) {
        kind.copy(static_cast<const char*>(from) + at, static_cast<char*>(to) + at, copying);
      },
      kind.members});
}

void Type::AddOperation(Operation operation, size_t takes) {
  auto run = [takes, run = std::move(operation.run)](void* object, const Data::List& arguments, Reading& reading) {
    Reading call = reading.Within();
    if (size_t given = arguments.size(); given != takes)
      call.Problem("takes " + std::to_string(takes) + " constants, not " + std::to_string(given));
    run(object, arguments, call);
  };
  operations.push_back({operation.name, run});
}

void Type::Inherit(const Type& base, std::ptrdiff_t within) {
  auto part = [within](auto* object) {
    return reinterpret_cast<decltype(object)>(std::uintptr_t(object) + std::uintptr_t(within));
  };
  for (const Field& field : base.fields) {
    if (within == 0) fields.push_back(field);
    else fields.push_back({field.name,
        [=](const Data& data, void* object, Reading& reading) { field.read(data, part(object), reading); },
        [=](const void* object) { return field.write(part(object)); },
        [=](const void* from, void* to, Copying& copying) { field.copy(part(from), part(to), copying); },
        field.members});
  }
  for (const Operation& operation : base.operations) {
    if (within == 0) operations.push_back(operation);
    else operations.push_back({operation.name, [=](void* object, const Data::List& arguments, Reading& reading) {
      operation.run(object ? part(object) : nullptr, arguments, reading);
    }});
  }
}

void Type::Read(const Data& data, void* object, Reading& reading) const {
  if (!data.IsTable()) return reading.Problem("is no table");
  if (!data.Items().empty()) reading.Problem("holds something without a name");
  for (auto& [key, value] : data.Named()) {
    auto scope = reading.In(key);
    if (auto* field = FindField(key)) field->read(value, object, reading);
    else if (!reading.skipsUnknown) reading.Problem("there is no such field");
  }
}

Data Type::Write(const void* object) const {
  Data table = Data::Table();
  for (auto& field : fields) table.Set(field.name, field.write(object));
  return table;
}

const Type* Type::Named(const std::string& name) {
  for (auto* type : All())
    if (type->name == name) return type;
  return nullptr;
}

const std::vector<const Type*>& Type::All() { return Registry::Get().types; }

void Type::Register(Type& type, const std::string& name) {
  type.name = name;
  Registry::Get().types.push_back(&type);
}

}  // namespace engine
