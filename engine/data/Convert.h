#pragma once
#include <array>
#include <limits>
#include <map>
#include <optional>
#include <span>
#include <string>
#include <type_traits>
#include <vector>

#include "engine/core/Math.h"
#include "engine/data/Data.h"
#include "engine/data/Reading.h"

// How a value of the game is read from data, written back and copied. `Convert<T>` is the one place to teach it a
// new kind of value; records that describe themselves need none.
namespace engine {

// A class or record that lists its fields in `template <class V> static void Describe(V& v)`.
template <class T> concept Described = requires { &T::template Describe<struct AnyVisitor>; };

struct EnumName { const char* name; long value; };
// An enumeration is readable by name once `std::span<const EnumName> Names(E)` exists beside it.
template <class E> concept NamedEnum = std::is_enum_v<E> && requires(E e) { Names(e); };

const EnumName* FindMember(std::span<const EnumName> names, long number);
const EnumName* FindMember(std::span<const EnumName> names, const std::string& name);
template <NamedEnum E> bool IsMember(long number) { return FindMember(Names(E{}), number); }
// The member's name, or its number as text.
template <NamedEnum E> std::string NameOf(E value) {
  const EnumName* member = FindMember(Names(value), long(value));
  return member ? member->name : std::to_string(long(value));
}
// The member called so; false when there is none.
template <NamedEnum E> bool FromName(const std::string& name, E& value) {
  const EnumName* member = FindMember(Names(value), name);
  if (member) value = E(member->value);
  return member;
}

template <class T> struct Convert;

template <class T> void ReadValue(const Data& data, T& value, Reading& reading) {
  Convert<T>::Read(data, value, reading);
}
template <class T> Data WriteValue(const T& value) { return Convert<T>::Write(value); }
template <class T> void CopyValue(const T& from, T& to, Copying& copying) {
  if constexpr (requires { Convert<T>::Copy(from, to, copying); }) Convert<T>::Copy(from, to, copying);
  else to = from;
}

template <> struct Convert<bool> {
  static void Read(const Data& data, bool& value, Reading& reading);
  static Data Write(bool value) { return value; }
};

// A finite number; nothing, and a problem, when it is none.
std::optional<double> NumberIn(const Data& data, Reading& reading);
// The same without its fraction; what lies outside of these bounds is a problem, too.
std::optional<double> WholeNumberIn(const Data& data, double least, double most, Reading& reading);

template <class T> requires std::is_arithmetic_v<T> struct Convert<T> {
  static void Read(const Data& data, T& value, Reading& reading) {
    std::optional<double> number;
    if constexpr (std::is_floating_point_v<T>) number = NumberIn(data, reading);
    else number = WholeNumberIn(data, double(kLimits.min()), double(kLimits.max()), reading);
    if (number) value = T(*number);
  }
  static Data Write(T value) { return double(value); }
  static constexpr std::numeric_limits<T> kLimits{};
};

template <> struct Convert<std::string> {
  static void Read(const Data& data, std::string& value, Reading& reading);
  static Data Write(const std::string& value) { return value; }
};

template <> struct Convert<Data> {
  static void Read(const Data& data, Data& value, Reading&) { value = data; }
  static Data Write(const Data& value) { return value; }
};

// The member that the data gives by its name or its number; null, and a problem, when there is none.
const EnumName* MemberIn(const Data& data, std::span<const EnumName> names, Reading& reading);

template <class E> requires std::is_enum_v<E> struct Convert<E> {
  static void Read(const Data& data, E& value, Reading& reading) {
    if constexpr (NamedEnum<E>) {
      if (const EnumName* member = MemberIn(data, Names(E{}), reading)) value = E(member->value);
    } else {
      auto number = std::underlying_type_t<E>(value);
      ReadValue(data, number, reading);
      value = E(number);
    }
  }
  static Data Write(E value) { return double(long(value)); }
};

// Vectors are written { x, y, z } and colours "#rrggbb", "#rrggbbaa" or { r, g, b, a }.
void ReadNumbers(const Data& data, std::span<float> numbers, Reading& reading);
Data WriteNumbers(std::span<const float> numbers);
template <class V, int N> struct ConvertNumbers {
  static void Read(const Data& data, V& value, Reading& reading) {
    ReadNumbers(data, {reinterpret_cast<float*>(&value), N}, reading);
  }
  static Data Write(const V& value) { return WriteNumbers({reinterpret_cast<const float*>(&value), N}); }
};
template <> struct Convert<Vec2> : ConvertNumbers<Vec2, 2> {};
template <> struct Convert<Vec3> : ConvertNumbers<Vec3, 3> {};
template <> struct Convert<Rect> : ConvertNumbers<Rect, 4> {};
template <> struct Convert<Color> : ConvertNumbers<Color, 4> {
  static void Read(const Data& data, Color& value, Reading& reading);
};

template <class T> struct Convert<std::vector<T>> {
  static void Read(const Data& data, std::vector<T>& value, Reading& reading) {
    if (!data.IsTable() || !data.Named().empty()) return reading.Problem("is no list");
    // References are filled in later, so the list must not move after this.
    value = std::vector<T>(data.Items().size());
    for (size_t i = 0; i < value.size(); ++i) {
      auto scope = reading.In(std::to_string(i + 1));
      if constexpr (std::is_same_v<T, bool>) {
        bool one = false;
        ReadValue(data.Items()[i], one, reading);
        value[i] = one;
      } else ReadValue(data.Items()[i], value[i], reading);
    }
  }
  static Data Write(const std::vector<T>& value) {
    Data list = Data::Table();
    for (const auto& item : value) list.Add(WriteValue<T>(item));
    return list;
  }
  static void Copy(const std::vector<T>& from, std::vector<T>& to, Copying& copying) {
    to.resize(from.size());
    if constexpr (std::is_same_v<T, bool>) to = from;
    else for (size_t i = 0; i < from.size(); ++i) CopyValue(from[i], to[i], copying);
  }
};

template <class T, size_t N> struct Convert<std::array<T, N>> {
  static void Read(const Data& data, std::array<T, N>& value, Reading& reading) {
    if (data.Items().size() != N) return reading.Problem("needs " + std::to_string(N) + " entries");
    for (size_t i = 0; i < N; ++i) ReadValue(data.Items()[i], value[i], reading);
  }
  static Data Write(const std::array<T, N>& value) { return WriteValue(std::vector<T>(value.begin(), value.end())); }
  static void Copy(const std::array<T, N>& from, std::array<T, N>& to, Copying& copying) {
    for (size_t i = 0; i < N; ++i) CopyValue(from[i], to[i], copying);
  }
};

// Tables by name; where the keys are an enumeration, only its members are taken.
template <class K, class T> requires std::is_same_v<K, std::string> || NamedEnum<K> struct Convert<std::map<K, T>> {
  static void Read(const Data& data, std::map<K, T>& value, Reading& reading) {
    value.clear();
    if (!data.IsTable() || !data.Items().empty()) return reading.Problem("is no table of names");
    for (auto& [name, item] : data.Named()) {
      auto scope = reading.In(name);
      K key{};
      if constexpr (NamedEnum<K>) {
        if (!FromName(name, key)) { reading.Problem("is unknown"); continue; }
      } else key = name;
      ReadValue(item, value[key], reading);
    }
  }
  static Data Write(const std::map<K, T>& value) {
    Data table = Data::Table();
    for (auto& [key, item] : value) {
      if constexpr (NamedEnum<K>) table.Set(NameOf(key), WriteValue(item));
      else table.Set(key, WriteValue(item));
    }
    return table;
  }
  static void Copy(const std::map<K, T>& from, std::map<K, T>& to, Copying& copying) {
    to.clear();
    for (auto& [key, item] : from) CopyValue(item, to[key], copying);
  }
};

}  // namespace engine
