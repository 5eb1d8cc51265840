#include "engine/data/Data.h"

#include <algorithm>

namespace engine {

static const Data kNone;
static const std::string kNoText;
static const struct Table kEmpty;

Data::Data() = default;
Data::Data(bool b) : value_(b) {}
Data::Data(double n) : value_(n) {}
Data::Data(int n) : value_(double(n)) {}
Data::Data(std::string s) : value_(std::move(s)) {}
Data::Data(const char* s) : value_(std::string(s)) {}

Data::Data(const Data&) = default;
Data::Data(Data&&) noexcept = default;
Data& Data::operator=(const Data&) = default;
Data& Data::operator=(Data&&) noexcept = default;
Data::~Data() = default;

Data Data::Table() {
  Data table;
  table.value_ = std::make_shared<struct Table>();
  return table;
}

const std::string& Data::Text() const {
  auto text = std::get_if<std::string>(&value_);
  return text ? *text : kNoText;
}

const Data::List& Data::Items() const& {
  auto table = std::get_if<std::shared_ptr<struct Table>>(&value_);
  return table ? (*table)->items : kEmpty.items;
}

const Data::Fields& Data::Named() const& {
  auto table = std::get_if<std::shared_ptr<struct Table>>(&value_);
  return table ? (*table)->fields : kEmpty.fields;
}

const Data& Data::operator[](std::string_view name) const {
  for (auto& [key, value] : Named())
    if (key == name) return value;
  return kNone;
}

struct Table& Data::Own() {
  auto table = std::get_if<std::shared_ptr<struct Table>>(&value_);
  if (!table) return *(value_ = std::make_shared<struct Table>(), std::get<std::shared_ptr<struct Table>>(value_));
  if (table->use_count() > 1) *table = std::make_shared<struct Table>(**table);
  return **table;
}

Data& Data::Set(std::string_view name, Data value) {
  auto& fields = Own().fields;
  auto field = std::find_if(fields.begin(), fields.end(), [&](auto& f) { return f.first == name; });
  if (field != fields.end()) return field->second = std::move(value);
  return fields.emplace_back(std::string(name), std::move(value)).second;
}

Data& Data::Add(Data value) { return Own().items.emplace_back(std::move(value)); }

void Data::Remove(std::string_view name) {
  std::erase_if(Own().fields, [&](auto& f) { return f.first == name; });
}

}  // namespace engine
