#pragma once
#include "engine/core/Math.h"
#include "engine/data/Describe.h"
#include "game/core/Enum.h"

namespace game {

// The sizes that the window can have; the names say what they are.
#define RESOLUTIONS(_)                                                                                       \
  _(x800x400, 0) _(x800x480, 1) _(x1280x640, 2) _(x1280x720, 3) _(x1366x768, 4) _(x1600x800, 5) _(x1600x900, 6) \
  _(x1920x960, 7) _(x1920x1080, 8) _(x2160x1080, 9) _(x2560x1280, 10) _(x2560x1440, 11)
NAMED_ENUM(ResolutionType, RESOLUTIONS)
engine::Vec2 GetResolutionData(ResolutionType type);

#define SCREEN_MODES(_) _(none, 0) _(fullScreen, 1) _(windowed, 2)
NAMED_ENUM(ScreenMode, SCREEN_MODES)

// What the player has set, as it is kept. Before that, the game is a window of the size in which it opens.
struct SettingsData {
  float masterVolume = 0.8f, musicVolume = 1, ambienceVolume = 1, sfxVolume = 1;
  float subtitleSize = 0.15f;  // 0 smallest, 1 largest
  ResolutionType resolutionType = ResolutionType::x1280x720;
  ScreenMode screenMode = ScreenMode::windowed;

  template <class V> static void Describe(V& v) {
    FIELDS(masterVolume, musicVolume, ambienceVolume, sfxVolume, subtitleSize, resolutionType, screenMode);
  }
};

// The pages of the settings, and what stands on them.
#define SETTINGS_TITLES(_) _(None, 0) _(UI, 1) _(Audio, 2) _(Resolution, 3) _(Control, 4) _(Other, 5)
NAMED_ENUM(TitleType, SETTINGS_TITLES)

#define SETTINGS_ITEMS(_)                                                                                        \
  _(None, 0) _(Language, 1) _(SubtitleSize, 2) _(Master, 3) _(BGM, 4) _(Ambience, 5) _(SFX, 6) _(ScreenMode, 7)      \
  _(Resolution, 8) _(ResolutionApply, 9) _(BookKey, 10) _(KatanaKey, 11) _(HealingKey, 12) _(LightningBladeKey, 13) \
  _(BloodVeinKey, 14) _(LightningStrikeKey, 15) _(KillerVisionKey, 16) _(BlockKey, 17) _(AttackModeKey, 18)         \
  _(ControlDefault, 19) _(ReturnToMenu, 20)
NAMED_ENUM(SubtitleSelection, SETTINGS_ITEMS)

}  // namespace game
