/*
 * Keeps tables behind shared pointers, so that copying a Data is cheap and only writing costs a
 * copy. Readers look straight into the shared table and get an empty constant when there is
 * nothing to find. Set, Add and Remove first go through Own, which makes sure that no other Data
 * sees the change. Fields stay in the order they were added, with an index beside them once there
 * are many.
 */
#include "engine/data/Data.h"

#include <algorithm>
#include <map>

namespace engine {

// A table with many fields also keeps `places`, since looking through all of them for one name would take too long.
struct Table {
  Data::Fields fields;
  Data::List items;
  std::map<std::string, size_t, std::less<>> places;

  // Where the field of that name lies, or the number of fields when there is none.
  size_t Find(std::string_view name) const {
    // The index is either empty or complete, so a name missing from it needs no further search.
    if (!places.empty()) {
      auto place = places.find(name);
      return place == places.end() ? fields.size() : place->second;
    }
    auto field = std::find_if(fields.begin(), fields.end(), [&](auto& f) { return f.first == name; });
    return size_t(field - fields.begin());
  }

  // Notes the places of new fields.
  void Index() {
    constexpr size_t kFew = 32;
    if (fields.size() <= kFew) return;
    // Starts where the index ends: the 33rd field brings in all 33, later ones just themselves.
    // This relies on names being unique, which Set ensures by looking first.
    for (size_t i = places.size(); i < fields.size(); ++i) places.emplace(fields[i].first, i);
  }
};

static const Data kNone;
static const std::string kNoText;
static const struct Table kEmpty;

Data::Data() = default;
Data::Data(bool b) : value_(b) {}
Data::Data(double n) : value_(n) {}
Data::Data(int n) : value_(double(n)) {}
Data::Data(std::string s) : value_(std::move(s)) {}
// Without this overload a literal would turn into a bool, as the language prefers that to making a
// std::string.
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

// A miss gives an empty value, so lookups can be chained through fields that don't exist.
const Data& Data::operator[](std::string_view name) const {
  auto table = std::get_if<std::shared_ptr<struct Table>>(&value_);
  if (!table) return kNone;
  size_t place = (*table)->Find(name);
  return place < (*table)->fields.size() ? (*table)->fields[place].second : kNone;
}

// Copies one level only: nested tables stay shared until they are written themselves. A value that
// was no table is lost here.
struct Table& Data::Own() {
  auto table = std::get_if<std::shared_ptr<struct Table>>(&value_);
  if (!table) table = &value_.emplace<std::shared_ptr<struct Table>>(std::make_shared<struct Table>());
  else if (table->use_count() > 1) *table = std::make_shared<struct Table>(**table);
  return **table;
}

// The returned reference holds until the fields next grow or shrink. As the value arrives as a
// copy, a table set into itself gets split by Own and forms no cycle.
Data& Data::Set(std::string_view name, Data value) {
  struct Table& table = Own();
  size_t place = table.Find(name);
  if (place < table.fields.size()) return table.fields[place].second = std::move(value);
  table.fields.emplace_back(std::string(name), std::move(value));
  table.Index();
  return table.fields.back().second;
}

Data& Data::Add(Data value) { return Own().items.emplace_back(std::move(value)); }

void Data::Remove(std::string_view name) {
  struct Table& table = Own();
  std::erase_if(table.fields, [&](auto& f) { return f.first == name; });
  // Later fields have moved down, so all noted places are wrong and the index is built anew, or
  // stays empty with 32 fields or fewer.
  table.places.clear();
  table.Index();
}

}  // namespace engine
