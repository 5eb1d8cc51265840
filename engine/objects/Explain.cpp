/*
 * Tells on the console what scene data may say about components. PrintComponent makes a real
 * component, writes its fields back to data and prints them as Lua, so the values shown are those
 * a new one starts with.
 */
#include "engine/objects/Explain.h"

#include <algorithm>
#include <cstdio>

#include "engine/objects/World.h"

namespace engine {

std::vector<std::string> ComponentNames() {
  std::vector<std::string> names;
  for (auto* type : Type::All())
    if (type->make) names.push_back(type->name);
  std::sort(names.begin(), names.end());
  return names;
}

// As one writes it into a scene.
static std::string InLua(const Data& value) {
  if (value.IsBool()) return value.Bool() ? "true" : "false";
  if (value.IsText()) return '"' + value.Text() + '"';
  if (value.IsNumber()) {
    char text[32];
    std::snprintf(text, sizeof(text), "%g", value.Number());
    return text;
  }
  if (value.IsNone()) return "...";
  std::string all;
  // Items come before named fields, and the first entry brings the space after the brace: { 1, 2,
  // x = 3 }.
  for (auto& item : value.Items()) all += (all.empty() ? " " : ", ") + InLua(item);
  for (auto& [name, item] : value.Named()) all += (all.empty() ? " " : ", ") + name + " = " + InLua(item);
  return all.empty() ? "{}" : "{" + all + " }";
}

static std::string FirstValue(const Type::Field& field, const void* component) {
  Data value = field.write(component);
  // Enums are written as numbers, so a layer of 2 is looked up and printed as "Wood". A number
  // without a member is printed as it is.
  const EnumName* member = value.IsNumber() ? FindMember(field.members(), long(value.Number())) : nullptr;
  return InLua(member ? Data(member->name) : value);
}

int PrintComponent(const std::string& name) {
  const Type* type = Type::Named(name);
  if (!type || !type->make) {
    fprintf(stderr, "There is no component and no order %s. --help lists them all.\n", name.c_str());
    return 2;
  }
  Ref<Object> hidden = Create("example");
  // Switched off before the component is added, so that hooks which wait for a shown object don't
  // run.
  hidden->SetActive(false);
  Component* component = hidden->Add(*type);
  printf("%s = {\n", name.c_str());
  for (auto& field : type->fields)
    printf("  %s = %s,\n", field.name.c_str(), FirstValue(field, type->cast(component)).c_str());
  puts("}");
  for (auto& operation : type->operations)
    printf("call(\"OBJECT\", \"%s.%s\")\n", name.c_str(), operation.name.c_str());
  return 0;
}

}  // namespace engine
