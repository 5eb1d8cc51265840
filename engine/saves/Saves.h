#pragma once
#include <filesystem>
#include <functional>
#include <map>
#include <string>
#include <vector>

#include "engine/core/Event.h"
#include "engine/data/Type.h"

namespace engine {

// Numbered slots on the disk. Saving asks every saver for its record and adds the story's own data; loading reads and
// checks the whole slot before anything of the running game changes.
class Saves : public Referable {
 public:
  static constexpr int kVersion = 1;

  // Where the slots lie; call it before the first use.
  static void SetFolder(const std::filesystem::path& folder);
  static std::filesystem::path Folder();

  // Takes part in every slot under a key: `record` gives what to keep, `kept` gets it back. A slot is only loaded when
  // all records are there and can be read; fields that it lacks have their first value.
  template <class T> static void AddSaver(const std::string& key, std::function<T()> record, T& kept) {
    Add(key, {[=] { return WriteValue(record()); }, [&kept](const Data& data, Reading& reading) {
      T value{};
      ReadValue(data, value, reading);
      return std::function<void()>([&kept, value = std::move(value)] { kept = value; });
    }});
  }

  static bool Has(int slot);
  // When a slot was last written, by whatever game. Another answer than before means that it holds something else now.
  static std::filesystem::file_time_type Written(int slot);
  // Both are empty when all went well, else the reason, fit to be shown. What can't be read again is not saved.
  static std::string Save(int slot);
  // The records go to their savers. So does the story, to the `StoryStore`, unless there is a place where it is to wait
  // until nobody writes into the old one any more.
  static std::string Load(int slot, Data* story = nullptr);
  // The records of a slot that could be loaded; of any other nothing, and what `Load` would say.
  static Data Check(int slot, std::string* why);
  static std::string Delete(int slot);  // answers like `Save`
  // A damaged slot may have the page whole that stood there before. `GoBack` gives it its place again, and answers like
  // `Save`; the damaged one is set aside.
  static bool CanGoBack(int slot);
  static std::string GoBack(int slot);
  // Raised after each save, with its slot.
  static Event<int>& SaveEnded();

  // Single records of a slot, without savers and without events. A damaged slot gives those of the page before it, else
  // nothing and `error`.
  static Data ReadRecord(int slot, const std::string& key, std::string* error = nullptr);
  static std::string WriteRecord(int slot, const std::string& key, const Data& record);

 private:
  // Reading a record changes nothing yet; what it gives does.
  struct Saver {
    std::function<Data()> record;
    std::function<std::function<void()>(const Data&, Reading&)> read;
  };
  using Parts = std::vector<std::function<void()>>;
  static void Add(const std::string& key, Saver saver);
  static std::filesystem::path PathOf(int slot);
  static Data ReadSlot(int slot, std::string* error) { return ReadPage(PathOf(slot), error); }
  static Data ReadPage(const std::filesystem::path& path, std::string* error);
  static Data ReadRecords(int slot, std::string* error);
  // Checks all that was read from a page, and adds to `keep` what takes the records over.
  static std::string Examine(const std::filesystem::path& path, const Data& data, Parts& keep);

  std::filesystem::path folder_;
  std::map<std::string, Saver> savers_;
  Event<int> saveEnded_;
};

}  // namespace engine
