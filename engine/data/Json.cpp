#include "engine/data/Json.h"

#include <cmath>
#include <limits>
#include <nlohmann/json.hpp>

namespace engine {
namespace {

using Json = nlohmann::ordered_json;  // what is written keeps its order
constexpr int kDeepest = 40;

// A table with both a list part and named fields keeps its list under this name.
constexpr char kItems[] = "[]";

// Others read 3 where they wouldn't take 3.0.
bool IsWhole(double number) {
  constexpr double kExact = 1LL << 53;
  return std::abs(number) < kExact && number == std::trunc(number);
}

Json Write(const Data& data) {
  if (data.IsBool()) return data.Bool();
  if (data.IsNumber()) return IsWhole(data.Number()) ? Json(int64_t(data.Number())) : Json(data.Number());
  if (data.IsText()) return data.Text();
  if (!data.IsTable()) return nullptr;
  Json::array_t list;
  for (auto& item : data.Items()) list.push_back(Write(item));
  if (data.Named().empty() && !list.empty()) return list;
  Json::object_t object;
  for (auto& [name, value] : data.Named()) object.emplace_back(name, Write(value));  // each comes once
  if (!list.empty()) object.emplace_back(kItems, std::move(list));
  return object;
}

Data Read(const nlohmann::json& json, int depth) {
  if (depth > kDeepest) throw std::runtime_error("it is nested too deeply");
  if (json.is_boolean()) return json.get<bool>();
  if (json.is_number()) {
    // The game counts with short numbers: a larger one would turn into infinity, which no text can hold.
    if (std::abs(json.get<double>()) > std::numeric_limits<float>::max())
      throw std::runtime_error("a number is too large");
    return json.get<double>();
  }
  if (json.is_string()) return json.get<std::string>();
  if (json.is_null()) return {};
  Data table = Data::Table();
  if (json.is_array())
    for (auto& item : json) table.Add(Read(item, depth + 1));
  else
    for (auto& [name, value] : json.items()) {
      if (name != kItems) table.Set(name, Read(value, depth + 1));
      else for (auto& item : value) table.Add(Read(item, depth + 1));
    }
  return table;
}

}  // namespace

std::string ToJson(const Data& data) { return Write(data).dump(1, ' ', false, Json::error_handler_t::replace); }

Data FromJson(const std::string& text, std::string* error) try {
  return Read(nlohmann::json::parse(text), 0);
} catch (const std::exception& e) {
  *error = e.what();
  return {};
}

}  // namespace engine
