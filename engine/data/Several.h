#pragma once
#include "engine/data/Convert.h"

namespace engine {

// One of a kind or a list of them, as data likes: left = "Inn", or left = { { when = ..., to = "Inn" }, "Shops" }.
template <class T> struct Several { std::vector<T> all; };

template <class T> struct Convert<Several<T>> {
  static void Read(const Data& data, Several<T>& value, Reading& reading) {
    if (data.IsTable() && data.Named().empty()) return ReadValue(data, value.all, reading);
    value.all = std::vector<T>(1);
    ReadValue(data, value.all[0], reading);
  }
  static Data Write(const Several<T>& value) { return WriteValue(value.all); }
};

}  // namespace engine
