#pragma once
#include <string>
#include <vector>

// What a drawing script describes, before anything is drawn.
struct Group {
  std::string name, svg, defs;
  double depth = 0, scale = 1.5, grain = 0.3;
  bool solid = false, light = false;
  bool hidden = false;  // not there until the game shows it
  std::string instead;  // another state of that group
  std::vector<double> joint, border;
};

struct Script {
  double width = 1280, height = 720;
  std::vector<Group> groups;
  std::string sources;  // the text of the script and of all that it required: the same text gives the same pictures
};

// Runs a drawing script; throws std::runtime_error with the file and line of an error.
Script RunScript(const std::string& content, const std::string& file);
