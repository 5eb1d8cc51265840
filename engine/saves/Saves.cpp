/*
 * Turns the records of all savers and the story into one JSON page per slot, and back. Each page
 * passes two stages: ReadPage checks that it parses, holds records and isn't too new, then Examine
 * has every saver read its own record. Examine changes nothing in the game but collects functions
 * that do, and only Load runs them. The Record functions work on the page alone, without savers,
 * and fall back on the page before a damaged one.
 */
#include "engine/saves/Saves.h"

#include "engine/core/Log.h"
#include "engine/core/Services.h"
#include "engine/data/Json.h"
#include "engine/dialogue/StoryStore.h"
#include "engine/saves/SafeFile.h"

namespace engine {
namespace fs = std::filesystem;

static const std::string kNewer = "This save comes from a newer game.";

void Saves::SetFolder(const fs::path& folder) {
  Use<Saves>().folder_ = folder;
  RemoveUnfinished(folder);
}
fs::path Saves::PathOf(int slot) { return Use<Saves>().folder_ / ("slot-" + std::to_string(slot) + ".json"); }
Event<int>& Saves::SaveEnded() { return Use<Saves>().saveEnded_; }
void Saves::Add(const std::string& key, Saver saver) { Use<Saves>().savers_[key] = std::move(saver); }

bool Saves::Has(int slot) {
  std::error_code none;
  return fs::exists(PathOf(slot), none);
}

fs::file_time_type Saves::Written(int slot) {
  std::error_code none;
  return fs::last_write_time(PathOf(slot), none);
}

Data Saves::ReadPage(const fs::path& path, std::string* error) {
  std::error_code none;
  // An empty slot gets its own answer, apart from damage, and no warning in the log.
  if (!fs::exists(path, none)) {
    *error = "This slot is empty.";
    return Data();
  }
  std::string why;
  Data data = FromJson(ReadWhole(path), &why);
  if (!why.empty() || !data["records"].IsTable()) {
    Log::Warning(path.filename().string(), " can't be read: ", why.empty() ? "it holds no records" : why);
    *error = "This save is damaged.";
    return Data();
  }
  // A page of the same or a lower version passes; with kVersion at 1, a 2 is refused.
  if (data["version"].Number() > kVersion) {
    *error = kNewer;
    return Data();
  }
  return data;
}

// The page that takes an old one's place has been read again: one that nobody can load would be a game lost.
std::string Saves::Save(int slot) {
  auto& self = Use<Saves>();
  Data data = Data::Table(), records = Data::Table();
  for (auto& [key, saver] : self.savers_) records.Set(key, saver.record());
  data.Set("version", kVersion);
  data.Set("story", Use<StoryStore>().Save());
  data.Set("records", records);
  std::string text = ToJson(data), why, damage;
  Parts unused;
  // The text itself is parsed and examined before the disk is touched, so a record that its saver
  // can't read back stops the save and leaves the old page alone.
  Data again = FromJson(text, &why);
  if (why.empty()) why = Examine(PathOf(slot), again, unused);
  // ReadSlot gives empty data for a page that is damaged or too new. Such a page is set aside
  // instead of becoming `.before`.
  if (why.empty())
    why = WriteSafely(PathOf(slot), text, Has(slot) && !ReadSlot(slot, &damage) ? OldFile::Unusable : OldFile::Fine);
  if (!why.empty()) {
    Log::Warning("Slot ", slot, " can't be written: ", why);
    return "The game could not be saved: " + why;
  }
  self.saveEnded_(slot);
  return "";
}

std::string Saves::Load(int slot, Data* story) {
  std::string why;
  Parts keep;
  Data data = ReadSlot(slot, &why);
  // Everything that can refuse the slot comes before the first change. After this check the story
  // goes first, then each saver's part takes over its value.
  if (why.empty()) why = Examine(PathOf(slot), data, keep);
  if (!why.empty()) return why;
  if (story) *story = data["story"];
  else Use<StoryStore>().Load(data["story"]);
  for (auto& part : keep) part();
  return "";
}

Data Saves::Check(int slot, std::string* why) {
  Parts unused;
  Data data = ReadSlot(slot, why);
  if (why->empty()) *why = Examine(PathOf(slot), data, unused);
  return why->empty() ? data["records"] : Data();
}

std::string Saves::Examine(const fs::path& path, const Data& data, Parts& keep) {
  // Pages made by WriteRecord in an empty slot have no story, so they end here as incomplete.
  if (!data["story"]["variables"].IsTable()) return "This save is incomplete.";
  Reading reading(path.filename().string());
  reading.skipsUnknown = true;  // an older game knew other fields
  for (auto& [key, saver] : Use<Saves>().savers_) {
    const Data& record = data["records"][key];
    // A saver added under a new key makes older pages without that record unloadable; a new field
    // inside a record doesn't.
    if (!record) {
      Log::Warning(path.filename().string(), " has no ", key);
      return "This save is incomplete.";
    }
    auto scope = reading.In(key);
    // The saver has already read its value into the function, so problems are counted below while
    // the kept variable is still untouched.
    keep.push_back(saver.read(record, reading));
  }
  return reading.problems() ? "This save is damaged." : "";
}

std::string Saves::Delete(int slot) {
  std::error_code error;
  // Removing a file that isn't there is no error, so deleting an empty slot succeeds.
  fs::remove(PathOf(slot), error);
  return error ? "The game could not be saved: " + error.message() : "";
}

bool Saves::CanGoBack(int slot) {
  std::string why, whyBefore;
  Check(slot, &why);
  // Going back is for damage alone: an empty why means the slot loads, and a newer game's page
  // must not give way to an older one.
  if (!Has(slot) || why.empty() || why == kNewer) return false;
  fs::path before = BeforeOf(PathOf(slot));
  Parts unused;
  // The page before has to pass the same two stages as a slot that is loaded, else GoBack would
  // swap one bad page for another.
  Data data = ReadPage(before, &whyBefore);
  return whyBefore.empty() && Examine(before, data, unused).empty();
}

std::string Saves::GoBack(int slot) {
  std::string why = PutBack(PathOf(slot));
  return why.empty() ? "" : "The game could not be saved: " + why;
}

// One that is damaged is read as it was before. (Of a newer game there is nothing to read.)
Data Saves::ReadRecords(int slot, std::string* error) {
  Data data = ReadSlot(slot, error);
  std::string none;
  // The error stays set even when the page before is read instead, so callers can still tell that
  // the slot is damaged.
  bool isDamaged = !error->empty() && *error != kNewer && Has(slot);
  return isDamaged ? ReadPage(BeforeOf(PathOf(slot)), &none) : data;
}

Data Saves::ReadRecord(int slot, const std::string& key, std::string* error) {
  std::string why;
  Data data = ReadRecords(slot, &why);
  // An empty slot is no error here: the caller gets an empty record and an empty text.
  if (error) *error = Has(slot) ? why : "";
  return data["records"][key];
}

std::string Saves::WriteRecord(int slot, const std::string& key, const Data& record) {
  std::string why;
  Data data = Has(slot) ? ReadRecords(slot, &why) : Data();
  if (why == kNewer) return why;  // it knows more than this one
  // For a damaged slot 2, the records come from `slot-2.json.before`, the bad page goes to
  // `.damaged`, and the new page holds the old records with this one set. The `.before` stays as
  // it was.
  OldFile old = why.empty() ? OldFile::Fine : OldFile::Unusable;
  Data records = data["records"];
  records.Set(key, record);
  data.Set("version", kVersion);
  data.Set("records", records);
  return WriteSafely(PathOf(slot), ToJson(data), old);
}

fs::path Saves::Folder() { return Use<Saves>().folder_; }

}  // namespace engine
