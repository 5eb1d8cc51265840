#include "engine/text/FontFiles.h"

#include <cstdlib>

namespace engine {
namespace {

struct Known { const char* name; const char* file; int face; float bolder = 0; };
constexpr float kBolder = 0.018f, kMedium = 0.01f;
constexpr Known kKnown[] = {
    {"Vollkorn", "Vollkorn-Medium.ttf", 0},
    {"Vollkorn SemiBold", "Vollkorn-SemiBold.ttf", 0},
    {"Vollkorn Bold", "Vollkorn-Bold.ttf", 0},
    {"Vollkorn Italic", "Vollkorn-MediumItalic.ttf", 0},
    // Newer systems have only these.
    {"Vollkorn", "Vollkorn-Regular.ttf", 0, kMedium},
    {"Vollkorn SemiBold", "Vollkorn-Bold.ttf", 0},
    {"Vollkorn Italic", "Vollkorn-Italic.ttf", 0, kMedium},
    {"Noto Serif CJK SC", "NotoSerifCJK-Regular.ttc", 2, kBolder},
    {"Noto Serif CJK TC", "NotoSerifCJK-Regular.ttc", 3, kBolder},
    {"Noto Serif CJK SC Bold", "NotoSerifCJK-Bold.ttc", 2},
    {"Noto Serif CJK TC Bold", "NotoSerifCJK-Bold.ttc", 3},
};

}  // namespace

FontFiles::FontFiles() {
  namespace fs = std::filesystem;
  const char* home = std::getenv("HOME");
  fs::path own = home ? home : "/nowhere";
  for (fs::path folder :
       {fs::path("/usr/share/fonts"), fs::path("/usr/local/share/fonts"), own / ".local/share/fonts", own / ".fonts"}) {
    std::error_code none;
    for (fs::recursive_directory_iterator at(folder, fs::directory_options::skip_permission_denied, none), end;
         at != end; at.increment(none))
      if (none) break;
      else files_.try_emplace(at->path().filename().string(), at->path());
  }
}

FontFiles::Place FontFiles::Find(const std::string& name) const {
  for (auto& known : kKnown)
    if (auto found = files_.find(known.file); name == known.name && found != files_.end())
      return {found->second, known.face, known.bolder};
  return {};
}

}  // namespace engine
