#pragma once
#include <array>
#include <functional>
#include <memory>
#include <string>
#include <vector>

#include "engine/core/Event.h"
#include "engine/core/Math.h"
#include "engine/graphics/Painter.h"
#include "engine/graphics/Picture.h"

namespace engine {

enum class WindowMode { Window, Borderless, FullScreen };

// The window and the picture in it. Drawing happens here alone, once after the steps that were due.
class Graphics : public Referable {
 public:
  Graphics();
  ~Graphics();

  // Opens the window; call it before anything is loaded. False, with a plain line in the log, without a display.
  static bool Open(const std::string& title, int width, int height, WindowMode mode);
  static bool IsOpen();
  // What a task bar shows for the game.
  static void SetIcon(const Picture& picture);
  // Asks for another size or mode; the window may answer with its own.
  static void SetWindow(int width, int height, WindowMode mode);
  // The mode alone. A window comes back from the full screen as it was, or as large as somebody asked meanwhile.
  static void SetMode(WindowMode mode);
  static WindowMode Mode();
  // Of the picture, in pixels. An upright window is narrower than any picture: it has black bars above and below.
  static Vec2 Size();
  static Vec2 WindowSize();
  // A place of the picture, from its lower left corner, as one of the window, from the upper left one; and back.
  static Vec2 TurnedOver(Vec2 place);
  // Raised before each picture, for those who turn the game's state into looks.
  static Event<>& BeforeFrame();
  // Does work for the graphics card on another thread. False when this display can't: then nobody does it.
  static bool RunBeside(std::function<void()> work);
  // Draws what all cameras see and shows it.
  static void DrawFrame();
  // Writes what the window shows to a PNG file.
  static bool SavePicture(const std::string& path);
  // A small copy of the last picture, from the top row down, four bytes a pixel.
  static std::vector<unsigned char> SmallPicture(int width, int height);

  // Whoever draws over the world, in pixels of the picture from its lower left corner. Called by the interface camera.
  using Overlay = std::function<void(Painter&)>;
  static void SetOverlay(Overlay overlay);
  // While the overlay hides all of the world, that isn't drawn.
  static void HideWorld(bool hidden);

  // The colour table of the screen effects; see Composition.h.
  void SetTable(const std::array<std::array<unsigned char, 4>, 4096>& table);

  struct Figures { int drawCalls = 0, triangles = 0; };
  static Figures LastFrame();

 private:
  struct Window;
  std::unique_ptr<Window> window_;
};

}  // namespace engine
