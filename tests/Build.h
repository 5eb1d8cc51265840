#pragma once
#include <gtest/gtest.h>

#include "engine/data/LuaData.h"
#include "engine/objects/Blueprint.h"

// An object as scenes write it: Build(R"({ name = "door", position = { 1, 2 } })").
inline engine::Ref<engine::Object> Build(const std::string& lua) {
  std::string error;
  engine::Data data = engine::RunLua("return " + lua, "test", &error);
  EXPECT_EQ(error, "");
  return engine::Blueprint::Build(data, "test");
}
