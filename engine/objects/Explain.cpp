#include "engine/objects/Explain.h"

#include <algorithm>
#include <cstdio>

#include "engine/data/Json.h"
#include "engine/objects/World.h"

namespace engine {

std::vector<std::string> ComponentNames() {
  std::vector<std::string> names;
  for (auto* type : Type::All())
    if (type->make) names.push_back(type->name);
  std::sort(names.begin(), names.end());
  return names;
}

int PrintComponent(const std::string& name) {
  const Type* type = Type::Named(name);
  if (!type || !type->make) {
    fprintf(stderr, "There is no component %s. --help lists them all.\n", name.c_str());
    return 2;
  }
  Ref<Object> hidden = Create("example");
  hidden->SetActive(false);
  Component* component = hidden->Add(*type);
  printf("%s = {\n", name.c_str());
  for (auto& field : type->fields) {
    Data value = field.write(type->cast(component));
    printf("  %s = %s,\n", field.name.c_str(), value ? ToJson(value).c_str() : "...");
  }
  puts("}");
  for (auto& operation : type->operations)
    printf("call(\"OBJECT\", \"%s.%s\")\n", name.c_str(), operation.name.c_str());
  return 0;
}

}  // namespace engine
