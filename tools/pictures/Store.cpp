#include "Store.h"

#include <fstream>
#include <stdexcept>

#include "Atlas.h"
#include "Parallel.h"

namespace fs = std::filesystem;

namespace {

constexpr int kVersion = 13;  // goes up when the same script would give other pictures

// All pictures of the game take about half of this.
constexpr std::uintmax_t kMostPictures = 5'000'000'000, kMostNotes = 50'000'000;

}  // namespace

Store::Store(bool hurry) : shelf_("pictures", kVersion), hurry_(hurry) {
  fs::create_directories(shelf_.Folder() / "scripts");
}

// Says which drawing a text describes. Unchanged texts need not even be run; changed ones often describe the same
// drawing.
fs::path Store::NoteOf(const std::string& content, const std::string& file) const {
  return shelf_.Folder() / "scripts" / shelf_.HashOf(sources_.Of(content, file));
}

fs::path Store::Find(const std::string& content, const std::string& file) const {
  fs::path note = NoteOf(content, file);
  std::string name;
  std::ifstream(note) >> name;
  fs::path folder = shelf_.Folder() / name;
  if (name.empty() || !Shelf::Has(folder)) return {};
  Shelf::Touch(note);
  Shelf::Touch(folder);
  return folder;
}

fs::path Store::Get(const std::string& content, const std::string& file) const {
  if (fs::path folder = Find(content, file); !folder.empty()) return folder;
  fs::path note = NoteOf(content, file);
  Script script = RunScript(content, file);
  fs::path folder = shelf_.Folder() / shelf_.HashOf(script.everything);
  try {
    if (!Shelf::Has(folder)) Draw(folder, script);
    WriteWhole(note, folder.filename().string());
  } catch (const std::exception& e) {
    throw std::runtime_error(file + ": " + e.what());
  }
  return folder;
}

void Store::Draw(const fs::path& folder, const Script& script) const {
  std::vector<Raster> rasters(script.groups.size());
  auto draw = [&](size_t i) { rasters[i] = DrawGroup(script, script.groups[i]); };
  if (hurry_) InParallel(rasters.size(), draw);
  else for (size_t i = 0; i < rasters.size(); ++i) draw(i);
  Shelf::Fill(folder, [&](const fs::path& unfinished) { WriteAtlas(unfinished, script, rasters); });
}

void Store::Tidy() const {
  Shelf::Touch(shelf_.Folder() / "scripts");
  Shelf::Tidy(shelf_.Folder() / "scripts", kMostNotes);
  Shelf::Tidy(shelf_.Folder(), kMostPictures);
}
