#include <SDL.h>

#include <algorithm>

#include "engine/app/Application.h"
#include "engine/core/Services.h"
#include "engine/graphics/Graphics.h"
#include "engine/input/Bindings.h"
#include "engine/input/Input.h"
#include "engine/text/Fonts.h"
#include "engine/text/Texts.h"

namespace engine {
namespace {

constexpr char kRight[] = "mouse:right";

// The window measures in its own units, the game in pixels of the picture from its lower left corner.
Vec2 Place(float x, float y) {
  Vec2 pixels = Graphics::WindowSize();
  int width = 0, height = 0;
  if (SDL_Window* window = SDL_GL_GetCurrentWindow()) SDL_GetWindowSize(window, &width, &height);
  if (width > 0 && height > 0) x *= pixels.x / float(width), y *= pixels.y / float(height);
  return Graphics::TurnedOver({x, y});
}

// On the bars beside a picture there is nothing to touch.
void Push(Input::Touch what, Vec2 at, long finger = Pointers::kMouse) {
  Vec2 picture = Graphics::Size();
  bool isOnBar = at.y < -1 || at.y > picture.y + 1;
  if (what != Input::Touch::Down || !isOnBar) Input::PushPointer(what, at, finger);
}

void TakeMouse(const SDL_Event& e) {
  if (e.motion.which == SDL_TOUCH_MOUSEID) return;  // the finger itself reports it
  if (e.type == SDL_MOUSEMOTION) return Push(Input::Touch::Move, Place(float(e.motion.x), float(e.motion.y)));
  if (e.button.button == SDL_BUTTON_RIGHT) return Input::PushButton(kRight, e.type == SDL_MOUSEBUTTONDOWN);
  if (e.button.button != SDL_BUTTON_LEFT) return;
  Push(e.type == SDL_MOUSEBUTTONDOWN ? Input::Touch::Down : Input::Touch::Up,
       Place(float(e.button.x), float(e.button.y)));
}

void TakeFinger(const SDL_TouchFingerEvent& e) {
  Vec2 pixels = Graphics::WindowSize();
  auto what = Input::Touch::Move;
  if (e.type == SDL_FINGERDOWN) what = Input::Touch::Down;
  if (e.type == SDL_FINGERUP) what = Input::Touch::Up;
  Push(what, Graphics::TurnedOver({e.x * pixels.x, e.y * pixels.y}), long(e.fingerId));
}

void TakePadButton(const SDL_ControllerButtonEvent& e) {
  std::string name = SDL_GameControllerGetStringForButton(SDL_GameControllerButton(e.button));
  Input::PushButton("pad:" + name, e.type == SDL_CONTROLLERBUTTONDOWN);
}

// A stick is four buttons, a trigger one. Each lets go later than it takes hold, so that a hand may tremble.
void TakeAxis(const SDL_ControllerAxisEvent& e) {
  constexpr int kTakesHold = 16000, kLetsGo = 12000;
  auto push = [](const std::string& button, int value) {
    if (value > kTakesHold || value < kLetsGo) Input::PushButton(button, value > kTakesHold);
  };
  std::string name = std::string("pad:") + SDL_GameControllerGetStringForAxis(SDL_GameControllerAxis(e.axis));
  if (e.axis >= SDL_CONTROLLER_AXIS_TRIGGERLEFT) return push(name, e.value);
  push(name + "+", e.value);
  push(name + "-", -e.value);
}

// What stands on the pads that most people have.
std::string PadName(const std::string& button) {
  static const std::pair<const char*, const char*> kNames[] = {
      {"a", "A"}, {"b", "B"}, {"x", "X"}, {"y", "Y"}, {"leftshoulder", "LB"}, {"rightshoulder", "RB"},
      {"lefttrigger", "LT"}, {"righttrigger", "RT"}, {"back", "Back"}, {"start", "Start"},
      {"leftstick", "LS"}, {"rightstick", "RS"},
      {"dpup", "↑"}, {"dpdown", "↓"}, {"dpleft", "←"}, {"dpright", "→"}};
  for (auto& [known, name] : kNames)
    if (button == known) return name;
  return button;
}

// Keys go by SDL's names, or by their number where it has none. Those that only some countries have, such as the one
// beside the left Shift in Europe, always go by number: later versions of SDL name them, and what players chose would
// be lost.
std::string PathOf(SDL_Scancode code) {
  bool isRegional = code == SDL_SCANCODE_NONUSBACKSLASH ||
                    (code >= SDL_SCANCODE_INTERNATIONAL1 && code <= SDL_SCANCODE_LANG9);
  std::string name = isRegional ? "" : SDL_GetScancodeName(code);
  return name.empty() && code != SDL_SCANCODE_UNKNOWN ? std::to_string(code) : name;
}

// What stands on it in the player's layout.
std::string LetterOn(SDL_Scancode code) { return SDL_GetKeyName(SDL_GetKeyFromScancode(code)); }

bool CanBeWritten(const std::string& text) {
  auto letters = Use<Fonts>().Shape("Vollkorn", text);
  return std::all_of(letters.begin(), letters.end(), [](auto& letter) { return letter.glyph != 0; });
}

// SDL has an English word for each arrow; on the key stands the arrow itself. The fonts have no Hebrew or Arabic
// letters: on such a keyboard the player reads SDL's names, which are the Latin letters beside them.
std::string KeyName(const std::string& key) {
  auto code = SDL_Scancode(ScancodeOf(key));
  switch (code) {
    case SDL_SCANCODE_UP: return "↑";
    case SDL_SCANCODE_DOWN: return "↓";
    case SDL_SCANCODE_LEFT: return "←";
    case SDL_SCANCODE_RIGHT: return "→";
    default: break;
  }
  bool hasName = SDL_GetScancodeFromName(key.c_str()) != SDL_SCANCODE_UNKNOWN;
  return hasName && !CanBeWritten(LetterOn(SDL_SCANCODE_A)) ? key : LetterOn(code);
}

// A game that rests doesn't follow a mouse that passes over it: it would do all its ways at once when it goes on.
void FollowMouse(bool follows) {
  for (Uint32 what : {SDL_MOUSEMOTION, SDL_MOUSEWHEEL}) SDL_EventState(what, follows ? SDL_ENABLE : SDL_IGNORE);
}

// The player closes the window. If the game asks him first whether he means it, the window comes to the front.
void Close(Uint32 id) {
  bool stays = false;
  Application::Closing()(stays);
  if (!stays) return Application::Quit();
  SDL_Window* window = SDL_GetWindowFromID(id);
  if (SDL_GetWindowFlags(window) & SDL_WINDOW_MINIMIZED) SDL_RestoreWindow(window);  // a large one would shrink
  SDL_RaiseWindow(window);
}

// F11 and Alt+Enter mean the same everywhere, and nothing else here.
bool SwitchesScreen(const SDL_KeyboardEvent& e) {
  auto key = e.keysym.scancode;
  bool isEnter = key == SDL_SCANCODE_RETURN || key == SDL_SCANCODE_KP_ENTER;
  return key == SDL_SCANCODE_F11 || (isEnter && e.keysym.mod & KMOD_ALT);
}

void TakeKey(const SDL_KeyboardEvent& e) {
  if (e.repeat) return;
  bool isPressed = e.type == SDL_KEYDOWN;
  if (isPressed && SwitchesScreen(e)) return Application::SwitchScreen()();
  Input::PushButton(PathOf(e.keysym.scancode), isPressed);
}

void TakeWindow(const SDL_WindowEvent& e) {
  switch (e.event) {
    case SDL_WINDOWEVENT_CLOSE: return Close(e.windowID);
    case SDL_WINDOWEVENT_FOCUS_LOST:
      Input::PushLoss();
      FollowMouse(false);
      return Application::Pause(Application::kUnfocused, true);
    case SDL_WINDOWEVENT_FOCUS_GAINED:
      FollowMouse(true);
      return Application::Pause(Application::kUnfocused, false);
    case SDL_WINDOWEVENT_MINIMIZED: case SDL_WINDOWEVENT_HIDDEN: return Application::Pause(Application::kHidden, true);
    case SDL_WINDOWEVENT_RESTORED: case SDL_WINDOWEVENT_MAXIMIZED: case SDL_WINDOWEVENT_SHOWN:
      return Application::Pause(Application::kHidden, false);
    default: return;
  }
}

// Where somebody writes Chinese, his desktop keeps the letters until they are a word, and the game misses its keys. So
// the desktop is asked for text only while somebody listens.
void AskForText() {
  bool isWanted = Input::Typed().IsHeard();
  if (isWanted && !SDL_IsTextInputActive()) SDL_StartTextInput();
  if (!isWanted && SDL_IsTextInputActive()) SDL_StopTextInput();
}

void Take(const SDL_Event& e) {
  switch (e.type) {
    case SDL_QUIT: return Application::Quit();
    case SDL_KEYDOWN: case SDL_KEYUP: return TakeKey(e.key);
    case SDL_TEXTINPUT: return Input::Typed()(e.text.text);
    case SDL_MOUSEMOTION: case SDL_MOUSEBUTTONDOWN: case SDL_MOUSEBUTTONUP: return TakeMouse(e);
    case SDL_MOUSEWHEEL: return Input::PushWheel(e.wheel.preciseY);
    case SDL_FINGERDOWN: case SDL_FINGERMOTION: case SDL_FINGERUP: return TakeFinger(e.tfinger);
    case SDL_CONTROLLERDEVICEADDED: SDL_GameControllerOpen(e.cdevice.which); return;
    case SDL_CONTROLLERDEVICEREMOVED:  // what was held on it has been reported as let go
      return SDL_GameControllerClose(SDL_GameControllerFromInstanceID(e.cdevice.which));
    case SDL_CONTROLLERBUTTONDOWN: case SDL_CONTROLLERBUTTONUP:
      return TakePadButton(e.cbutton);
    case SDL_CONTROLLERAXISMOTION: return TakeAxis(e.caxis);
    case SDL_WINDOWEVENT: return TakeWindow(e.window);
    default: return;
  }
}

}  // namespace

int ScancodeOf(const std::string& key) {
  if (SDL_Scancode named = SDL_GetScancodeFromName(key.c_str())) return named;
  int number = std::atoi(key.c_str());
  return number > 0 && number < SDL_NUM_SCANCODES && PathOf(SDL_Scancode(number)) == key ? number : 0;
}

bool IsButton(const std::string& path) {
  if (path == kRight) return true;
  if (!path.starts_with("pad:")) return ScancodeOf(path) != 0;
  std::string button = path.substr(4);
  if (SDL_GameControllerGetButtonFromString(button.c_str()) != SDL_CONTROLLER_BUTTON_INVALID) return true;
  if (button.ends_with('+') || button.ends_with('-')) button.pop_back();  // a side of a stick
  return SDL_GameControllerGetAxisFromString(button.c_str()) != SDL_CONTROLLER_AXIS_INVALID;
}

void Input::Listen() {
  if (!Graphics::IsOpen()) return;
  if (!SDL_WasInit(SDL_INIT_GAMECONTROLLER)) SDL_InitSubSystem(SDL_INIT_GAMECONTROLLER);
  AskForText();
  for (SDL_Event e; SDL_PollEvent(&e);) Take(e);
}

std::string Input::DisplayName(const std::string& path) {
  if (path == kRight) return Localize("RightClick");
  if (path.starts_with("pad:")) return PadName(path.substr(4));
  std::string name = KeyName(path);
  return name.empty() ? path : name;
}

}  // namespace engine
