#include "engine/text/Fonts.h"

#include <ft2build.h>
#include FT_FREETYPE_H
#include FT_GLYPH_H
#include FT_OUTLINE_H
#include FT_STROKER_H
#include <hb-ft.h>
#include <hb.h>

#include <algorithm>
#include <map>
#include <unordered_map>

#include "engine/core/Log.h"
#include "engine/core/Services.h"
#include "engine/text/FontFiles.h"
#include "engine/text/LetterPage.h"
#include "engine/text/Letters.h"
#include "engine/text/Texts.h"

namespace engine {

struct Face {
  FT_Face face = nullptr;
  hb_font_t* shaper = nullptr;
  unsigned number = 0;
  int size = 0;  // in 64ths of a pixel
  float bolder = 0;
  bool Has(char32_t letter) const { return FT_Get_Char_Index(face, letter); }
  void SetSize(int wanted) {
    if (wanted != size) FT_Set_Char_Size(face, 0, size = wanted, 72, 72);
  }
};

namespace {

std::vector<std::string> Split(const std::string& list) {
  std::vector<std::string> names;
  std::istringstream in(list);
  for (std::string name; std::getline(in, name, ',');)
    if (size_t start = name.find_first_not_of(' '); start != name.npos) names.push_back(name.substr(start));
  return names;
}

// The picture of one letter, made by FreeType. Soft ones are spread by blurring twice.
struct Pixels {
  int left = 0, top = 0, width = 0, height = 0;
  std::vector<unsigned char> alpha;

  void Pad(int border) {
    std::vector<unsigned char> wide(size_t(width + 2 * border) * size_t(height + 2 * border));
    for (int y = 0; y < height; ++y)
      std::copy_n(&alpha[size_t(y) * size_t(width)], width,
                  &wide[size_t(y + border) * size_t(width + 2 * border) + size_t(border)]);
    alpha = std::move(wide), width += 2 * border, height += 2 * border, left -= border, top += border;
  }
  void BlurLines(int radius, int lines, int length, int step, int next) {
    std::vector<int> line(size_t(length) + 1);
    for (int l = 0; l < lines; ++l) {
      unsigned char* from = &alpha[size_t(l * next)];
      for (int i = 0; i < length; ++i) line[size_t(i) + 1] = line[size_t(i)] + from[i * step];
      for (int i = 0; i < length; ++i) {
        int sum = line[size_t(std::min(i + radius + 1, length))] - line[size_t(std::max(i - radius, 0))];
        from[i * step] = static_cast<unsigned char>(sum / (2 * radius + 1));
      }
    }
  }
  void Soften(int radius) {
    if (alpha.empty() || radius < 1) return;
    Pad(2 * radius);
    for (int pass = 0; pass < 2; ++pass)
      BlurLines(radius, height, width, 1, width), BlurLines(radius, width, height, width, 1);
    for (auto& a : alpha) a = static_cast<unsigned char>(std::min(255, a * 2));
  }
};

}  // namespace

struct Fonts::Library {
  FT_Library freetype = nullptr;
  FT_Stroker stroker = nullptr;
  FontFiles files;
  std::map<std::string, Face> faces;
  std::unordered_map<std::string, std::vector<Face*>> lists;
  std::unordered_map<uint64_t, DrawnLetter> drawn;
  LetterPage page;
  bool full = false, fresh = false;  // a letter found no room; the page has been emptied for this picture
  int version = 0;

  Library() {
    FT_Init_FreeType(&freetype);
    FT_Stroker_New(freetype, &stroker);
  }
  ~Library() {
    for (auto& [name, face] : faces)
      if (face.face) {
        hb_font_destroy(face.shaper);
        FT_Done_Face(face.face);
      }
    FT_Stroker_Done(stroker);
    FT_Done_FreeType(freetype);
  }

  Face* Open(const std::string& name) {
    auto [found, isNew] = faces.try_emplace(name);
    Face& face = found->second;
    if (!isNew) return face.face ? &face : nullptr;
    auto place = files.Find(name);
    if (place.file.empty() || FT_New_Face(freetype, place.file.c_str(), place.face, &face.face)) {
      Log::Warning("There is no font \"", name, "\" on this machine");
      face.face = nullptr;
      return nullptr;
    }
    face.number = unsigned(faces.size()), face.bolder = place.bolder;
    hb_face_t* shapes = hb_ft_face_create_referenced(face.face);
    face.shaper = hb_font_create(shapes);
    hb_face_destroy(shapes);
    return &face;
  }

  // Every list ends with fonts that have what others lack.
  const std::vector<Face*>& List(const std::string& font) {
    std::string whole = font + ", Vollkorn, " + Texts::LanguageNow().letters;
    auto [found, isNew] = lists.try_emplace(whole);
    if (!isNew) return found->second;
    for (auto& name : Split(whole))
      if (Face* face = Open(name);
          face && std::find(found->second.begin(), found->second.end(), face) == found->second.end())
        found->second.push_back(face);
    return found->second;
  }

  static Face* For(const std::vector<Face*>& list, char32_t letter) {
    for (Face* face : list)
      if (face->Has(letter)) return face;
    return list[0];
  }

  static void ShapeRun(Face& face, const std::string& text, size_t from, size_t to, std::vector<ShapedLetter>& line) {
    hb_buffer_t* buffer = hb_buffer_create();
    hb_buffer_add_utf8(buffer, text.data(), int(text.size()), unsigned(from), int(to - from));
    hb_buffer_guess_segment_properties(buffer);
    // Figures as high as capitals: they stand beside those and beside Chinese letters.
    constexpr hb_feature_t kFigures{HB_TAG('l', 'n', 'u', 'm'), 1, 0, unsigned(-1)};
    hb_shape(face.shaper, buffer, &kFigures, 1);
    unsigned count = 0;
    auto* infos = hb_buffer_get_glyph_infos(buffer, &count);
    auto* places = hb_buffer_get_glyph_positions(buffer, &count);
    float whole = float(face.face->units_per_EM);
    for (unsigned i = 0; i < count; ++i)
      line.push_back({&face, infos[i].codepoint, float(places[i].x_advance) / whole,
                      {float(places[i].x_offset) / whole, float(places[i].y_offset) / whole}, infos[i].cluster});
    hb_buffer_destroy(buffer);
  }

  Pixels Rasterise(Face& face, unsigned glyph, int size, float x, float outline) {
    Pixels pixels;
    face.SetSize(size);
    FT_Glyph shape = nullptr;
    if (FT_Load_Glyph(face.face, glyph, FT_LOAD_NO_HINTING | FT_LOAD_NO_BITMAP)) return pixels;
    FT_Pos bolder = FT_Pos(face.bolder * float(size));
    if (bolder) {
      FT_Outline_Embolden(&face.face->glyph->outline, bolder);
      FT_Outline_Translate(&face.face->glyph->outline, -bolder / 2, -bolder / 2);
    }
    if (FT_Get_Glyph(face.face->glyph, &shape)) return pixels;
    if (outline > 0) {
      FT_Stroker_Set(stroker, FT_Fixed(outline * 64), FT_STROKER_LINECAP_ROUND, FT_STROKER_LINEJOIN_ROUND, 0);
      FT_Glyph_StrokeBorder(&shape, stroker, false, true);
    }
    FT_Vector shift{FT_Pos(x * 64), 0};
    if (!FT_Glyph_To_Bitmap(&shape, FT_RENDER_MODE_NORMAL, &shift, true)) {
      auto* picture = reinterpret_cast<FT_BitmapGlyph>(shape);
      auto& bitmap = picture->bitmap;
      pixels = {picture->left, picture->top, int(bitmap.width), int(bitmap.rows), {}};
      for (int y = 0; y < pixels.height; ++y)
        pixels.alpha.insert(pixels.alpha.end(), bitmap.buffer + y * bitmap.pitch,
                            bitmap.buffer + y * bitmap.pitch + pixels.width);
    }
    FT_Done_Glyph(shape);
    return pixels;
  }
};

Fonts::Fonts() : library_(std::make_unique<Library>()) {}
Fonts::~Fonts() = default;

std::vector<ShapedLetter> Fonts::Shape(const std::string& font, const std::string& text) {
  std::vector<ShapedLetter> line;
  auto& list = library_->List(font);
  if (list.empty()) return line;
  // Runs of letters from one font are shaped together, so that ligatures and kerning hold.
  size_t from = 0;
  Face* current = nullptr;
  char32_t before = 0;
  for (size_t at = 0; at < text.size();) {
    size_t start = at;
    char32_t letter = NextLetter(text, at);
    size_t next = at;
    char32_t after = at < text.size() ? NextLetter(text, next) : 0;
    bool asWide = IsSharedMark(letter) && (IsWide(before) || IsWide(after));
    Face* face = letter == ' ' && current ? current : Library::For(list, asWide ? U'的' : letter);
    if (current && face != current) {
      Library::ShapeRun(*current, text, from, start, line);
      from = start;
    }
    current = face;
    if (!IsSharedMark(letter)) before = letter;
  }
  if (current) Library::ShapeRun(*current, text, from, text.size(), line);
  return line;
}

DrawnLetter Fonts::Draw(const ShapedLetter& letter, float pixels, float x, Ink ink, float width) {
  auto& l = *library_;
  // Half a pixel of size, a quarter of place and of outline are as fine as anyone can see.
  int size = std::clamp(int(pixels * 2 + 0.5f), 2, 1023) * 32;
  int quarter = int((x - std::floor(x)) * 4);
  int wide = std::min(int(width * 4 + 0.5f), 127);
  uint64_t key = uint64_t(letter.glyph);
  key |= uint64_t(letter.face->number) << 16;
  key |= uint64_t(size / 32) << 24;
  key |= uint64_t(quarter) << 34;
  key |= uint64_t(ink) << 36;
  key |= uint64_t(wide) << 38;
  auto [found, isNew] = l.drawn.try_emplace(key);
  if (!isNew) return found->second;
  float outline = ink == Ink::Outline ? float(wide) / 4 : 0;
  Pixels picture = l.Rasterise(*letter.face, letter.glyph, size, float(quarter) / 4, outline);
  if (ink == Ink::Soft) picture.Soften(wide / 4);
  if (picture.alpha.empty()) return {};
  if (!l.page.Add(picture.width, picture.height, picture.alpha, found->second.uv)) {
    l.full = true;
    return DrawnLetter{};
  }
  found->second.box = {float(picture.left), float(picture.top - picture.height), float(picture.width),
                       float(picture.height)};
  return found->second;
}

const Texture& Fonts::Page() { return library_->page.GetTexture(); }
int Fonts::Version() const { return library_->version; }

bool Fonts::Upload() {
  auto& l = *library_;
  bool fits = !std::exchange(l.full, false);
  // When the page can't grow any more, letters that find no room are left out.
  if (!fits && l.fresh && !l.page.Grow()) fits = true;
  if (!fits) {
    l.drawn.clear();
    l.page.Clear();
    ++l.version;
  }
  l.fresh = !fits;
  l.page.Upload();
  return fits;
}

bool Fonts::Exists(const std::string& font) {
  auto names = Split(font);
  return !names.empty() && !Use<Fonts>().library_->files.Find(names[0]).file.empty();
}

}  // namespace engine
