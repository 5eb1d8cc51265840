#include <ctime>

#include "Bench.h"
#include "engine/frame/Frame.h"
#include "engine/graphics/Camera.h"
#include "engine/graphics/Composition.h"
#include "engine/graphics/Drawings.h"
#include "engine/graphics/Graphics.h"
#include "engine/graphics/SpriteRenderer.h"
#include "engine/objects/Blueprint.h"

using namespace engine;

// Time of the whole machine, since a computer without a graphics card draws on all its cores. Reading back waits for
// the end.
static double Cores(int frames) {
  auto draw = [] { Graphics::DrawFrame(), Graphics::SmallPicture(1, 1); };
  draw();
  std::clock_t start = std::clock();
  for (int i = 0; i < frames; ++i) draw();
  return double(std::clock() - start) * 1000 / CLOCKS_PER_SEC / frames;
}

static const Bench drawing("pictures without a graphics card, summed over all cores", [] {
  Data scene = Data::Table();
  scene.Set("picture", "regions/dungeon/cell");
  scene.Set("objects", Data::Table());
  Blueprint::BuildScene(scene, "bench");
  auto cell = Use<Drawings>().Get("regions/dungeon/cell");
  auto read = [&] { for (size_t page = 0; page < cell->pages.size(); ++page) Use<Drawings>().PageNow(*cell, page); };
  System idle = SystemSoFar();
  Row("reading the cell's pictures at once", Milliseconds(read), "ms");
  System done = SystemSoFar();
  Row("of it in the system", done.milliseconds - idle.milliseconds, "ms");
  Row("memory touched for the first time", double(done.newPages - idle.newPages), "pages");
  Row("the cell", Cores(10), "ms");
  Row("draw calls", Graphics::LastFrame().drawCalls, "", 100);
  Cores(50);
  double plain = Cores(10);
  Row("the cell once it stands still", plain, "ms");
  long before = Allocations();
  Graphics::DrawFrame();
  long made = Allocations() - before;
  Row("allocations a picture", double(made), "", 0.01);

  auto with = [&](const char* name, auto change) {
    ScreenEffects() = {};
    change(ScreenEffects());
    Row(std::string("more with ") + name, Cores(10) - plain, "ms");
  };
  First<Camera>()->composed = true;
  with("colours alone", [](Composition& c) { c.lut = true, c.lutAmount = 1; });
  with("blur", [](Composition& c) { c.blur = true, c.blurAmount = 1; });
  with("blur, light, colours and vignette", [](Composition& c) {
    c.blur = c.bloom = c.lut = true, c.blurAmount = c.lutAmount = 0.5f, c.vignetteAmount = 0.5f;
  });
});
