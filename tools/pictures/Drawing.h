#pragma once
#include <array>
#include <filesystem>
#include <map>
#include <mutex>
#include <set>
#include <string>
#include <vector>

struct Colour { double r = 0, g = 0, b = 0; };

// One layer of a group: plain shapes, a sheet of paper with its light and shadow, or something blurred. A layer that
// opens begins a pile of its own; the one that closes it keeps only what lies inside, or outside, of its shape.
struct Layer {
  enum Kind { Plain, Sheet, Soft, Open, Inside, Outside };
  struct Edge { double x = 0, y = 0, share = 0; Colour colour; };
  struct Shadow { double x = 0, y = 0, soft = 0, dark = 0; Colour colour; };

  Kind kind = Plain;
  double scale = 1;  // of its effects
  Edge edge, rim;
  Shadow shadow;
  double blur = 0, share = 1;
  bool shines = false;  // lightens what lies behind it
};

// A picture of its own in the atlas. Its SVG holds the layers as elements "l1", "l2", ...
struct Group {
  std::string name, svg, defs;
  std::vector<Layer> layers;
  double depth = 0, scale = 1.5, grain = 0.3;
  bool solid = false, light = false;
  bool hidden = false;  // not there until the game shows it
  bool apart = false;   // seen without the others, and on pages of its own
  std::string instead;  // another state of that group
  std::string parent;   // what it hangs on
  std::vector<double> joint, border;
};

// What a drawing script describes, before anything is drawn.
struct Script {
  double width = 1280, height = 720;
  double screen = 720;  // how many of its pixels the height of the whole screen has
  std::array<double, 2> beyond{0.25, 0.1};  // how far it goes on at the sides, above and below, as shares of the frame
  std::vector<Group> groups;
  std::string everything;  // all of the above as one text: the same text gives the same pictures
};

// Runs a drawing script; throws std::runtime_error with the file and line of an error.
Script RunScript(const std::string& content, const std::string& file);
// The texts of scripts and of the parts of the kit. Each is read and searched once, however many drawings use it, and
// again when somebody has changed it.
class Sources {
 public:
  // The text of a script and of all that it uses.
  std::string Of(const std::string& content, const std::string& file);

 private:
  struct Source {
    std::filesystem::file_time_type written;
    std::string text;
    std::vector<std::string> uses;  // paths
  };
  const Source& At(const std::string& content, const std::string& path);
  void Add(const std::string& content, const std::string& path, std::set<std::string>& seen, std::string& all);

  std::mutex mutex_;
  std::map<std::string, Source> known_;
};
