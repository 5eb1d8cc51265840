/*
 * Renders lists of notes to stereo samples with one FluidSynth synthesizer, which is made on first
 * use and then kept. Play turns the notes into timed orders, then alternates between giving the
 * synthesizer those that are due and letting it write the next block. As pieces share that
 * synthesizer, each begins by silencing what still sounds and by setting instrument and expression
 * anew.
 */
#include "Orchestra.h"

#include <fluidsynth.h>

#include <algorithm>
#include <cmath>
#include <filesystem>
#include <stdexcept>

namespace {

constexpr double kTail = 2.5;  // seconds that the last notes may ring on
constexpr size_t kBlock = 256;

fluid_synth_t* synth = nullptr;
int font = -1;

// `key` is a MIDI key, but for kSwell it is the number of the controller to set.
struct Order { size_t frame; int kind, key, value; };  // sorted by time; ends come before starts
enum { kEnd, kSwell, kStart };

std::vector<Order> Orders(const std::vector<Note>& notes, bool swell) {
  std::vector<Order> orders;
  for (auto& note : notes) {
    // The least length, about 960 frames, is more than a block, so that a note's end falls into a
    // later block than its start.
    size_t start = size_t(std::max(0.0, note.start) * kRate), length = size_t(std::max(0.02, note.length) * kRate);
    orders.push_back({start, kStart, int(note.key), int(std::clamp(note.velocity, 1.0, 127.0))});
    orders.push_back({start + length, kEnd, int(note.key), 0});
    for (size_t at = 0; swell && at < length; at += kRate / 25) {
      // The breath moves the value between 78 and 122 and is highest about 37% into the note,
      // where share^0.7 is 0.5. Notes up to 0.7 s stay at int(78 + 44 * 0.6) = 104.
      double share = double(at) / double(length),
             breath = note.length > 0.7 ? std::sin(M_PI * std::pow(share, 0.7)) : 0.6;
      orders.push_back({start + at, kSwell, 11, int(78 + 44 * breath)});
    }
  }
  std::stable_sort(orders.begin(), orders.end(),
                   [](auto& a, auto& b) { return a.frame != b.frame ? a.frame < b.frame : a.kind < b.kind; });
  return orders;
}

}  // namespace

void Orchestra::Gather() {
  if (synth) return;
  std::string file;
  for (const char* known : {"/usr/share/sounds/sf3/MuseScore_General_Lite.sf3", "/usr/share/sounds/sf3/default-GM.sf3",
                            "/usr/share/sounds/sf2/default-GM.sf2"})
    if (file.empty() && std::filesystem::exists(known)) file = known;
  if (file.empty()) throw std::runtime_error("no SoundFont is installed (see tools/packages.txt)");
  const char* noCards[] = {nullptr};  // all sounds go into files; looking for cards, newer ones warn that none is ready
  fluid_audio_driver_register(noCards);
  fluid_settings_t* settings = new_fluid_settings();
  fluid_settings_setint(settings, "synth.dynamic-sample-loading", 1);
  fluid_settings_setnum(settings, "synth.sample-rate", kRate);
  fluid_settings_setint(settings, "synth.reverb.active", 0);
  fluid_settings_setint(settings, "synth.chorus.active", 0);
  fluid_settings_setnum(settings, "synth.gain", 0.5);
  synth = new_fluid_synth(settings);
  font = fluid_synth_sfload(synth, file.c_str(), 0);
  if (font < 0) throw std::runtime_error("can't read " + file);
}

Signal Orchestra::Play(int program, const std::vector<Note>& notes, bool swell) {
  Gather();
  int channel = program == kDrums ? 9 : 0, bank = program == kDrums ? kDrums : 0;
  fluid_synth_all_sounds_off(synth, -1);
  fluid_synth_pin_preset(synth, font, bank, program % kDrums);  // read once, not for each piece
  fluid_synth_program_select(synth, channel, font, bank, program % kDrums);
  // Without this the piece would begin at the expression that an earlier swell left behind.
  fluid_synth_cc(synth, channel, 11, 120);
  std::vector<Order> orders = Orders(notes, swell);
  Signal result(orders.empty() ? 0 : double(orders.back().frame) / kRate + kTail);
  result.MakeStereo();
  size_t next = 0;
  for (size_t at = 0; at < result.Length(); at += kBlock) {
    // Orders are rounded to the nearest block: one for frame 300 is given before frame 256 is
    // written, one for 400 before 512.
    for (; next < orders.size() && orders[next].frame < at + kBlock / 2; ++next) {
      auto& order = orders[next];
      if (order.kind == kStart) fluid_synth_noteon(synth, channel, order.key, order.value);
      if (order.kind == kEnd) fluid_synth_noteoff(synth, channel, order.key);
      if (order.kind == kSwell) fluid_synth_cc(synth, channel, order.key, order.value);
    }
    int count = int(std::min(kBlock, result.Length() - at));
    fluid_synth_write_float(synth, count, &result.channels[0][at], 0, 1, &result.channels[1][at], 0, 1);
  }
  return result;
}
