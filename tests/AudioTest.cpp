/*
 * Tests the sound engine at three depths: the mixer by measuring the samples it produces, the
 * sound card's side through a pipe that SDL writes into, and the sounds the game starts by
 * counting frames. The fixtures build on each other, and MixerTest writes the two tones that the
 * others use as well. Hear pulls samples straight from the mixer, so those tests need no device
 * and run faster than real time. The tests of SoundCardTest do wait for real time and for a reader
 * of the pipe.
 */
#include <gtest/gtest.h>
#include <sys/stat.h>

#include <chrono>
#include <cmath>
#include <csignal>
#include <filesystem>
#include <fstream>
#include <thread>

#include "engine/audio/Audio.h"
#include "engine/core/Files.h"
#include "engine/core/Services.h"
#include "engine/core/Time.h"
#include "tests/ScratchFolder.h"
#include "tools/sounds/WriteOgg.h"

using namespace engine;

namespace {

constexpr int kRate = Mixer::kRate;

// A tone whose periods fit its length, so that as a loop it has no seam.
void WriteTone(const std::filesystem::path& file, double frequency, double turn = 0) {
  std::vector<float> samples(4800);
  // turn shifts the start by a part of a period: 0 begins at silence, 0.25 at the crest, where a
  // sudden start would click the loudest.
  for (size_t i = 0; i < samples.size(); ++i)
    samples[i] = 0.4f * float(std::sin(2 * M_PI * (turn + frequency * double(i) / kRate)));
  WriteOgg(file, {samples}, 0.7f);
}

// Mixes by hand, as the sound card would.
class MixerTest : public testing::Test {
 protected:
  ScratchFolder folder;
  std::filesystem::path low = folder / "low.ogg", high = folder / "high.ogg";
  Services services;
  Mixer mixer;

  void SetUp() override { WriteTone(low, 200), WriteTone(high, 3000); }

  // The sound holds pointers to the caller's paths, so pass paths that outlive it and no
  // temporaries. Without a second path it has a single layer.
  Mixer::Sound Loop(const std::filesystem::path& first, const std::filesystem::path* second = nullptr) {
    Mixer::Sound sound;
    sound.layers = {&first, second}, sound.loop = true;
    return sound;
  }
  std::vector<float> Hear(double seconds) {
    std::vector<float> heard;
    StereoFrame piece[512];
    // Works in pieces of 512 frames, so it hears up to 511 frames more than asked for. Tests that
    // add up several stretches have to reckon with that.
    while (double(heard.size()) < seconds * kRate) {
      // Reads until there is nothing left to prepare, so that no piece is mixed from missing data.
      while (mixer.ReadAhead()) {}
      mixer.Mix(piece, 512);
      for (auto& frame : piece) heard.push_back(frame.left);
    }
    return heard;
  }
  static float Loudest(const std::vector<float>& sound) {
    float most = 0;
    for (float x : sound) most = std::max(most, std::abs(x));
    return most;
  }
  // The largest step between neighbours: small in a smooth sound, large where it clicks.
  static float Roughest(const std::vector<float>& sound) {
    float most = 0;
    for (size_t i = 1; i < sound.size(); ++i) most = std::max(most, std::abs(sound[i] - sound[i - 1]));
    return most;
  }
};

TEST_F(MixerTest, NothingClicksWhenALoopTurnsPausesChangesOrStops) {
  auto id = mixer.Play(Loop(low));
  auto heard = Hear(1);
  EXPECT_NEAR(Loudest(heard), 0.4f, 0.03f);
  // The steepest step of a sine is amplitude * 2 pi * frequency / rate. The factor 1.3 leaves room
  // for what the compression of the file changes.
  const float smooth = 0.4f * 2 * float(M_PI) * 200 / kRate * 1.3f;
  EXPECT_LT(Roughest(heard), smooth) << "at the loop's seams";

  auto change = [&](const char* what, auto order) {
    order();
    auto after = Hear(0.2);
    // Puts the last sample from before in front, so that a jump exactly at the change is measured
    // too.
    after.insert(after.begin(), heard.back());
    EXPECT_LT(Roughest(after), smooth * 2) << what;
    heard = after;
  };
  change("pause", [&] { mixer.SetPaused(id, true); });
  EXPECT_EQ(Loudest(Hear(0.1)), 0);
  change("go on", [&] { mixer.SetPaused(id, false); });
  change("pause all", [&] { mixer.Pause(true); });
  EXPECT_EQ(Loudest(Hear(0.1)), 0);
  change("go on with all", [&] { mixer.Pause(false); });
  change("volume", [&] { mixer.SetVolume(id, 0, 0.2f); });
  change("stop", [&] { mixer.Stop(id, 0.1f); });
  EXPECT_EQ(Loudest(Hear(0.1)), 0);
  auto loud = folder / "loud.ogg";
  // The old sound has stopped, so the sample before is 0, while the new file begins near 0.4. Only
  // a soft start keeps the step small.
  WriteTone(loud, 200, 0.25), heard = {0};
  change("begin with the loudest", [&] { mixer.Play(Loop(loud)); });
}

// What a file keeps of a sound is never quite the same at its end as at its beginning. A deep drone is so smooth
// that even a small tick stands out.
TEST_F(MixerTest, ALoopTurnsWithoutATick) {
  std::vector<float> drone(48000);
  for (size_t i = 0; i < drone.size(); ++i)
    for (double tone : {55., 82., 110., 165.})
      drone[i] += 0.2f * float(std::cos(2 * M_PI * tone * double(i) / kRate + tone));
  WriteOgg(low, {drone}, 0.3f);
  mixer.Play(Loop(low));
  auto heard = Hear(4.5);
  // Measures the bend, the difference between one step and the next. In a deep tone it is tiny, so
  // a seam shows here that would be lost among the ordinary steps.
  auto kink = [&](size_t from, size_t to) {
    float most = 0;
    for (size_t i = from; i < to; ++i) most = std::max(most, std::abs(heard[i + 1] - 2 * heard[i] + heard[i - 1]));
    return most;
  };
  // Compares the 200 samples around each turn with the stretch before it, which holds no seam. The
  // limit thus follows the sound itself and needs no fixed number.
  for (size_t turn = 48000; turn < heard.size(); turn += 48000)
    EXPECT_LT(kink(turn - 100, turn + 100), 4 * kink(turn - 24000, turn - 200));
}

TEST_F(MixerTest, LayersStayInStepAndHaveTheirOwnVolume) {
  auto sound = Loop(low, &low);
  sound.volumes = {1, 0};
  auto id = mixer.Play(sound);
  EXPECT_NEAR(Loudest(Hear(0.5)), 0.4f, 0.03f);
  // The short Hear lets the change of volume pass before the measuring begins.
  mixer.SetVolume(id, 1, 0.9f), Hear(0.1);
  // Peaks that fall together give 0.4 * (1 + 0.9) = 0.76; shifted against each other they would
  // partly cancel out.
  EXPECT_NEAR(Loudest(Hear(0.5)), 0.4f * 1.9f, 0.05f) << "two equal layers add up only when no frame lies between them";
}

// Half a second of a tone, then half a second of another, which alone comes again. Its bars last a quarter.
TEST_F(MixerTest, AnIntroIsHeardOnceAndLayersComeInWithABar) {
  std::vector<float> samples(kRate);
  for (size_t i = 0; i < samples.size(); ++i)
    samples[i] = (i < kRate / 2 ? 0.4f : 0.1f) * float(std::sin(2 * M_PI * 200 * double(i) / kRate));
  WriteOgg(low, {samples}, 0.7f, {"LOOPSTART=" + std::to_string(kRate / 2), "BAR=" + std::to_string(kRate / 4)});
  auto sound = Loop(low, &high);
  sound.volumes = {1, 0};
  auto id = mixer.Play(sound);
  EXPECT_NEAR(Loudest(Hear(0.4)), 0.4f, 0.03f);
  // Carries the hearing past the half second where the intro ends, so that the next stretch holds
  // the quiet part alone.
  Hear(0.15);
  EXPECT_NEAR(Loudest(Hear(1.05)), 0.1f, 0.03f) << "the intro came again";  // 1.6 s
  // At 48000 frames a second the pieces heard so far add up to 77824 frames, 1.62 s. The next bar
  // begins at 1.75 s, frame 84000, and the following stretch ends at 83968, just before it. Longer
  // stretches here would run into the bar.
  mixer.SetVolume(id, 1, 1);
  EXPECT_NEAR(Loudest(Hear(0.12)), 0.1f, 0.03f) << "it didn't wait for the bar";
  Hear(0.04);
  // The bar has begun, and both layers sound: 0.1 of the loop and 0.4 of the new one.
  EXPECT_NEAR(Loudest(Hear(0.1)), 0.5f, 0.05f);
}

TEST_F(MixerTest, VoicesAreFreedAndMusicStillFindsOne) {
  auto effect = Loop(high);
  effect.loop = false, effect.volumes[0] = 0.01f;
  int played = 0;
  // Play returns 0 when it finds no voice for the sound.
  for (int i = 0; i < 100; ++i) played += mixer.Play(effect) != 0;
  // Effects can't take the last 16 voices, so the loop below still gets one.
  EXPECT_EQ(played, Mixer::kVoices - 16);
  EXPECT_NE(mixer.Play(Loop(low)), 0u);
  Hear(0.3);
  EXPECT_NE(mixer.Play(effect), 0u) << "the effects are over";
}

TEST_F(MixerTest, SlowTimeLowersThePitchOfAll) {
  mixer.Play(Loop(high));
  // Counts how often the wave rises through zero, once in each period, and scales that to a
  // second. The result is the frequency.
  auto crossings = [](const std::vector<float>& sound) {
    int count = 0;
    for (size_t i = 1; i < sound.size(); ++i) count += sound[i - 1] < 0 && sound[i] >= 0;
    return double(count) * kRate / double(sound.size());
  };
  EXPECT_NEAR(crossings(Hear(0.5)), 3000, 30);
  // The second heard in between is thrown away, so that the measurement begins after the change of
  // pitch.
  mixer.SetPitchOfAll(0.25f), Hear(1);
  EXPECT_NEAR(crossings(Hear(0.5)), 750, 10);
}

// SDL can write into a file what is heard. A pipe in its place is a sound server: SDL waits until somebody reads the
// pipe, and loses its device when he stops.
class SoundCardTest : public MixerTest {
 protected:
  std::filesystem::path pipe = folder / "pipe";

  void SetUp() override {
    MixerTest::SetUp();
    // Writing into a pipe whose reader has gone raises SIGPIPE, which would end the whole test
    // program.
    signal(SIGPIPE, SIG_IGN);
    setenv("SDL_AUDIODRIVER", "disk", 1), setenv("SDL_DISKAUDIOFILE", pipe.c_str(), 1);
    LayPipe();
  }
  void LayPipe() {
    std::filesystem::path fresh = folder / "fresh";
    // The new pipe is made under another name and then moved over the old one, so the path is
    // there at every moment. Whoever has the old pipe open keeps it.
    ASSERT_EQ(mkfifo(fresh.c_str(), 0600), 0);
    std::filesystem::rename(fresh, pipe);
  }
  // A server begins: it waits for the game, and listens until something is heard or the game hangs up.
  bool Hears() {
    std::ifstream server(pipe, std::ios::binary);
    LayPipe();  // for the next server, who doesn't hear what still goes into this one
    // Room for a tenth of a second, as two channels of floats.
    std::vector<float> heard(kRate * 2 / 10);
    while (server.read(reinterpret_cast<char*>(heard.data()), long(heard.size() * sizeof(float))))
      if (Loudest(heard) > 0.1f) return true;
    return false;
  }
};

TEST_F(SoundCardTest, SoundComesWithItsServerAndComesBackWithIt) {
  mixer.Open();
  mixer.Play(Loop(low));
  EXPECT_TRUE(Hears()) << "the server came after the game";
  EXPECT_TRUE(Hears()) << "the server ended and began again";
}

TEST_F(SoundCardTest, AServerThatNeverAnswersHoldsNobodyUp) {
  auto start = std::chrono::steady_clock::now();
  auto seconds = [&] { return std::chrono::duration<double>(std::chrono::steady_clock::now() - start).count(); };
  // A mixer of its own, so that the test can end it and time how long that takes.
  auto player = std::make_unique<Mixer>();
  player->Open();
  auto effect = Loop(low);
  effect.loop = false;
  // Takes all the voices an effect can get. The loop after it waits until one is free again, which
  // can happen only if time passes for sounds that nobody hears.
  while (player->Play(effect)) {}
  while (!player->Play(effect) && seconds() < 5) std::this_thread::sleep_for(std::chrono::milliseconds(10));
  EXPECT_LT(seconds(), 5) << "what nobody hears must end as well";
  player.reset();
  EXPECT_LT(seconds(), 10) << "the game's end waits for the server";
  EXPECT_FALSE(Hears()) << "an answer that comes too late finds nobody";
}

// What the game can ask, without a sound card.
class AudioTest : public MixerTest {
 protected:
  void SetUp() override {
    MixerTest::SetUp();
    // The bell lasts 0.1 s, which is 6 frames. The numbers of frames in the tests below are
    // counted against that.
    folder.Write("test.events.lua", R"(return {
      bell = { files = { "low.ogg" }, seconds = 0.1 },
      room = { layers = { "low.ogg", "high.ogg" }, bus = "Music", loop = true,
               parameters = { Intensity = { changes = "Layers", start = 0.5 } } },
      slow = { loop = true, parameters = { SlowTimeIntensity = { changes = "PitchOfAll", from = { -24, 0 }, to = { -24, 0 } } } },
    })");
    Files::AddRoot(folder);
  }
  static void Wait(int frames) {
    while (frames-- > 0) Time::Advance(), Audio::Step();
  }
};

TEST_F(AudioTest, ASoundPlaysUntilItEndsOrIsStopped) {
  SoundInstance bell = CreateInstance("bell"), room = CreateInstance("room"), unknown = CreateInstance("nowhere");
  EXPECT_FALSE(bell.IsPlaying());
  for (auto* sound : {&bell, &room, &unknown}) sound->Start();
  // 5 frames are 0.083 s, short of the bell's 0.1 s; the 2 after them make 0.117 s.
  Wait(5);
  EXPECT_TRUE(bell.IsPlaying());
  Wait(2);
  EXPECT_FALSE(bell.IsPlaying());
  // A path that the table doesn't know counts as playing once it is started, and this one goes on
  // after the bell has ended.
  EXPECT_TRUE(room.IsPlaying() && unknown.IsPlaying());
  room.Stop();
  EXPECT_FALSE(room.IsPlaying()) << "not while it fades out";
  room.Start(), room.Stop(AtOnce), room.Start();
  EXPECT_TRUE(room.IsPlaying());
  room.Release(), room.Start();
  EXPECT_FALSE(room.IsPlaying()) << "a released sound is silent for good";
  SoundInstance none;
  // An instance without a sound takes every one of these calls and stays silent.
  none.Start(), none.Stop(), none.Set("Intensity", 1), none.Release();
  EXPECT_FALSE(none.IsPlaying());
}

TEST_F(AudioTest, APauseAndSlowTimeMakeItLastLonger) {
  SoundInstance bell = CreateInstance("bell"), slow = CreateInstance("slow");
  bell.Start(), bell.Pause(true), Wait(20);
  EXPECT_TRUE(bell.IsPlaying() && bell.IsPaused());
  bell.Pause(false), Wait(1);
  // One frame of the bell is gone. At full speed the 16 would end it, so it still plays only if
  // they count for fewer than the 5 it has left.
  slow.Set("SlowTimeIntensity", -24), slow.Start(), Wait(16);
  EXPECT_TRUE(bell.IsPlaying());
  // With the slow sound stopped, frames count in full again, and 4 are enough to finish the bell.
  slow.Stop(AtOnce), Wait(4);
  EXPECT_FALSE(bell.IsPlaying());
}

TEST_F(AudioTest, ParametersKeepTheirNumber) {
  SoundInstance room = CreateInstance("room"), other = CreateInstance("room");
  // The start value comes from the table. 0.5 and 0.75 are exact as floats, so they can be
  // compared without a tolerance.
  EXPECT_EQ(room.Get("Intensity"), 0.5f);
  room.Set("Intensity", 0.75f);
  EXPECT_EQ(room.Get("Intensity"), 0.75f);
  EXPECT_EQ(other.Get("Intensity"), 0.5f) << "two of one path are independent";
}

}  // namespace
