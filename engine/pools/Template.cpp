/*
 * Gives out the originals that pools clone. A plain object is returned as it is; a prefab is built
 * once from its file, hidden below a shelf, and found again by name. Preparing starts the reading
 * early through a shared Preparation, and Find uses its result or reads the file on the spot. Data
 * handed to the registered callback is scanned for prefab names, which prepares those too. Entries
 * age with each clearing of scenes and are dropped unless kept or asked for again.
 */
#include "engine/pools/Template.h"

#include <map>

#include "engine/core/Files.h"
#include "engine/data/LuaData.h"
#include "engine/data/Problems.h"
#include "engine/objects/Blueprint.h"
#include "engine/scenes/Scenes.h"

namespace engine {
namespace {

// The originals of prefabs, below an object that is never shown, and all that they need, held ready.
class Originals : public Referable {
 public:
  struct Entry {
    std::shared_ptr<Preparation> preparation;
    Ref<Object> original;
    int scenes = 0;  // that have come since somebody asked for it
    bool kept = false;
  };
  Originals() { Scenes::Cleared().Subscribe(this, &Originals::Forget); }

  // The entry of a prefab that exists, and whether it was new.
  std::pair<Entry&, bool> Prepare(const std::string& prefab) {
    // References into a std::map stay good while others are added, so the entry may be handed out.
    // Each request also sets its age back to zero.
    Entry& entry = entries_[prefab];
    bool fresh = !entry.preparation;
    if (fresh) entry.preparation = std::make_shared<Preparation>(Template::FileOf(prefab));
    entry.scenes = 0;
    return {entry, fresh};
  }

  Ref<Object> Find(const std::string& prefab) {
    std::string file = Template::FileOf(prefab);
    if (file.empty()) {
      Problems::Report({"", prefab, "there is no such prefab"});
      return nullptr;
    }
    Entry& entry = Prepare(prefab).first;
    if (entry.original) return entry.original;
    if (!shelf_) {
      shelf_ = Use<World>().Create("Originals", nullptr, false);
      shelf_->Keep();
    }
    // Building doesn't wait: if the preparation isn't ready, the file is loaded here and now,
    // which costs time in this frame.
    entry.original = Blueprint::Build(entry.preparation->IsReady() ? entry.preparation->Result() : LoadLua(file), file,
                                      shelf_);
    entry.original->SetActive(false);
    return entry.original;
  }

 private:
  void Forget() {
    for (auto entry = entries_.begin(); entry != entries_.end();) {
      // An entry asked for once survives two clearings and goes at the third, when its count is 3.
      // Erasing gives the next iterator, as the erased one can't be advanced.
      bool old = ++entry->second.scenes > 2 && !entry->second.kept;
      if (old) Destroy(entry->second.original);
      entry = old ? entries_.erase(entry) : std::next(entry);
    }
  }
  Ref<Object> shelf_;
  std::map<std::string, Entry> entries_;
};

using Fresh = std::vector<std::shared_ptr<const Preparation>>;

void Scan(const Data& data, Fresh& fresh) {
  const std::string& text = data.Text();
  // The cheap tests on slash and length come first, so that ordinary texts don't each cause a file
  // lookup.
  if (text.find('/') != text.npos && text.size() < 120 && !Files::Find(text + ".prefab.lua").empty()) {
    auto [entry, isFresh] = Use<Originals>().Prepare(text);
    if (isFresh) fresh.push_back(entry.preparation);
  }
  for (auto& item : data.Items()) Scan(item, fresh);
  for (auto& [name, value] : data.Named()) Scan(value, fresh);
}

// Waits only for prefabs that nobody has asked for before: two that name each other would wait for ever.
const Preparation::Register kPrefabs([](const Data& data) -> std::function<bool()> {
  // The list shares ownership of the preparations, so the returned test still works if their
  // entries are forgotten meanwhile.
  Fresh fresh;
  Scan(data, fresh);
  return [fresh] {
    return std::all_of(fresh.begin(), fresh.end(), [](auto& preparation) { return preparation->IsReady(); });
  };
});

}  // namespace

Ref<Object> Template::Original() const { return prefab_.empty() ? object_ : Use<Originals>().Find(prefab_); }

bool Template::Prepare(bool keep) const {
  // Nothing to read counts as ready. A false here would keep a caller waiting for a file that
  // never comes.
  if (prefab_.empty() || FileOf(prefab_).empty()) return true;
  Originals::Entry& entry = Use<Originals>().Prepare(prefab_).first;
  // Once set, kept stays set: a later call without keep doesn't take it back.
  entry.kept |= keep;
  return entry.preparation->IsReady();
}

std::string Template::FileOf(const std::string& prefab) {
  std::string file = prefab + ".prefab.lua";
  return !Files::Find(file).empty() ? file : Files::Named(file);
}

void Convert<Template>::Read(const Data& data, Template& value, Reading& reading) {
  // Starts empty, so a failed read leaves no old value behind. A prefab wins over an object path
  // of the same text, and a path can only be read where there is an owner.
  value = {};
  if (!data.IsText()) return reading.Problem("is no prefab and no object");
  if (!Template::FileOf(data.Text()).empty()) value.prefab_ = data.Text();
  else if (reading.owner) ReadValue(data, value.object_, reading);
  else reading.Problem("finds no prefab \"" + data.Text() + "\"");
}

}  // namespace engine
