#pragma once
#include <string>

#include "engine/data/Convert.h"

namespace engine {

// A text in data that has to name something: using ItemName = NameIn<IsItem>; with bool IsItem(const std::string&).
// What names nothing is reported where it stands.
template <auto isKnown> struct NameIn : std::string {
  using std::string::string;
};

template <auto isKnown> struct Convert<NameIn<isKnown>> {
  static void Read(const Data& data, NameIn<isKnown>& value, Reading& reading) {
    ReadValue<std::string>(data, value, reading);
    if (data.IsText() && !isKnown(value)) reading.Problem("knows no \"" + value + "\"");
  }
  static Data Write(const NameIn<isKnown>& value) { return Data(std::string(value)); }
};

}  // namespace engine
