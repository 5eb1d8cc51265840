#include "engine/text/Fonts.h"

#include <ft2build.h>
#include FT_FREETYPE_H
#include FT_OUTLINE_H
#include <hb-ft.h>
#include <hb.h>

#include <algorithm>
#include <filesystem>
#include <map>
#include <unordered_map>

#include "engine/core/Log.h"
#include "engine/core/Services.h"
#include "engine/graphics/Texture.h"

namespace engine {
namespace {

// Where a font of that name lies in the system's folders, and which face of the file it is.
struct FontFile { const char* name; const char* path; int face; };
constexpr FontFile kFiles[] = {
    {"Vollkorn", "truetype/vollkorn/Vollkorn-Medium.ttf", 0},
    {"Vollkorn SemiBold", "truetype/vollkorn/Vollkorn-SemiBold.ttf", 0},
    {"Vollkorn Bold", "truetype/vollkorn/Vollkorn-Bold.ttf", 0},
    {"Vollkorn Italic", "truetype/vollkorn/Vollkorn-MediumItalic.ttf", 0},
    {"Elstob", "opentype/elstob/ElstobD-ExtraBold.otf", 0},
    {"WenKai", "truetype/lxgw-wenkai/LXGWWenKai-Regular.ttf", 0},
    {"WenKai Bold", "truetype/lxgw-wenkai/LXGWWenKai-Bold.ttf", 0},
    {"Noto Serif CJK SC", "opentype/noto/NotoSerifCJK-Regular.ttc", 2},
    {"Noto Serif CJK TC", "opentype/noto/NotoSerifCJK-Regular.ttc", 3},
    {"Noto Serif CJK SC Bold", "opentype/noto/NotoSerifCJK-Bold.ttc", 2},
    {"Noto Serif CJK TC Bold", "opentype/noto/NotoSerifCJK-Bold.ttc", 3},
};
constexpr int kPage = 2048;

struct Face {
  FT_Face face = nullptr;
  hb_font_t* shaper = nullptr;
  int pixels = 0;
  bool Has(unsigned letter) const { return FT_Get_Char_Index(face, letter); }
  void SetSize(int size) {
    if (size == pixels) return;
    pixels = size;
    FT_Set_Pixel_Sizes(face, 0, unsigned(size));
    hb_ft_font_changed(shaper);
  }
};

std::vector<std::string> Split(const std::string& list) {
  std::vector<std::string> names;
  for (size_t from = 0; from < list.size();) {
    size_t comma = std::min(list.find(',', from), list.size());
    size_t start = list.find_first_not_of(' ', from);
    names.push_back(list.substr(start, comma - start));
    from = comma + 1;
  }
  return names;
}

unsigned Decode(const std::string& text, size_t& at) {
  unsigned char c = static_cast<unsigned char>(text[at++]);
  int more = c >= 0xf0 ? 3 : c >= 0xe0 ? 2 : c >= 0xc0 ? 1 : 0;
  unsigned letter = more ? c & (0x3fu >> more) : c;
  while (more-- && at < text.size()) letter = letter << 6 | (static_cast<unsigned char>(text[at++]) & 0x3f);
  return letter;
}

}  // namespace

struct Fonts::Library {
  FT_Library freetype = nullptr;
  std::map<std::string, Face> faces;
  std::unordered_map<std::string, std::vector<Face*>> lists;
  std::unordered_map<uint64_t, Glyph> glyphs;
  std::vector<unsigned char> pixels = std::vector<unsigned char>(size_t(kPage) * kPage * 4);
  std::unique_ptr<Texture> page;
  int x = 1, y = 1, row = 0, dirtyFrom = kPage, dirtyTo = 0, version = 0;
  bool full = false;

  Library() {
    FT_Init_FreeType(&freetype);
    for (size_t i = 0; i < pixels.size(); i += 4) pixels[i] = pixels[i + 1] = pixels[i + 2] = 255;
  }
  ~Library() {
    for (auto& [name, face] : faces)
      if (face.face) hb_font_destroy(face.shaper), FT_Done_Face(face.face);
    FT_Done_FreeType(freetype);
  }

  Face* Open(const std::string& name) {
    auto [found, isNew] = faces.try_emplace(name);
    Face& face = found->second;
    if (!isNew) return face.face ? &face : nullptr;
    for (auto& file : kFiles)
      if (name == file.name && !FT_New_Face(freetype, (std::string("/usr/share/fonts/") + file.path).c_str(), file.face, &face.face))
        face.shaper = hb_ft_font_create_referenced(face.face);
    if (!face.face) Log::Warning("There is no font \"", name, "\" on this machine");
    return face.face ? &face : nullptr;
  }

  const std::vector<Face*>& List(const std::string& font) {
    auto [found, isNew] = lists.try_emplace(font);
    if (isNew) {
      for (auto& name : Split(font))
        if (Face* face = Open(name)) found->second.push_back(face);
      if (found->second.empty())
        if (Face* face = Open("Vollkorn")) found->second.push_back(face);
    }
    return found->second;
  }

  // Draws a letter on the page at its first use.
  const Glyph& Draw(Face& face, unsigned index) {
    uint64_t key = uint64_t(reinterpret_cast<uintptr_t>(&face) & 0xffffffff) << 32 | uint64_t(face.pixels) << 20 | index;
    auto [found, isNew] = glyphs.try_emplace(key);
    if (!isNew) return found->second;
    Glyph& glyph = found->second;
    if (FT_Load_Glyph(face.face, index, FT_LOAD_RENDER | FT_LOAD_NO_HINTING)) return glyph;
    const FT_Bitmap& bitmap = face.face->glyph->bitmap;
    int width = int(bitmap.width), height = int(bitmap.rows);
    if (x + width + 1 > kPage) x = 1, y += row + 1, row = 0;
    if (y + height + 1 > kPage) return full = true, glyph;
    for (int r = 0; r < height; ++r)
      for (int c = 0; c < width; ++c)
        pixels[(size_t(y + r) * kPage + size_t(x + c)) * 4 + 3] = bitmap.buffer[r * bitmap.pitch + c];
    dirtyFrom = std::min(dirtyFrom, y), dirtyTo = std::max(dirtyTo, y + height);
    auto share = [](int v) { return float(v) / kPage; };
    glyph.uv = {share(x), share(y), share(width), share(height)};
    glyph.box = {float(face.face->glyph->bitmap_left), float(face.face->glyph->bitmap_top - height), float(width), float(height)};
    x += width + 1, row = std::max(row, height);
    return glyph;
  }

  void ShapeRun(Face& face, int size, const std::string& text, size_t from, size_t to, std::vector<Glyph>& line) {
    face.SetSize(size);
    hb_buffer_t* buffer = hb_buffer_create();
    hb_buffer_add_utf8(buffer, text.data(), int(text.size()), unsigned(from), int(to - from));
    hb_buffer_guess_segment_properties(buffer);
    hb_shape(face.shaper, buffer, nullptr, 0);
    unsigned count = 0;
    auto* infos = hb_buffer_get_glyph_infos(buffer, &count);
    auto* places = hb_buffer_get_glyph_positions(buffer, &count);
    for (unsigned i = 0; i < count; ++i) {
      Glyph glyph = Draw(face, infos[i].codepoint);
      glyph.box.x += float(places[i].x_offset) / 64, glyph.box.y += float(places[i].y_offset) / 64;
      glyph.advance = float(places[i].x_advance) / 64;
      glyph.letter = infos[i].cluster;
      line.push_back(glyph);
    }
    hb_buffer_destroy(buffer);
  }
};

Fonts::Fonts() : library_(std::make_unique<Library>()) {}
Fonts::~Fonts() = default;

std::vector<Glyph> Fonts::Shape(const std::string& font, float pixels, const std::string& text) {
  std::vector<Glyph> line;
  auto& faces = library_->List(font);
  if (faces.empty()) return line;
  auto faceFor = [&](unsigned letter) {
    for (Face* face : faces)
      if (face->Has(letter)) return face;
    return faces[0];
  };
  // Runs of letters from one font are shaped together, so that ligatures and kerning hold.
  size_t from = 0, at = 0;
  Face* current = nullptr;
  while (at < text.size()) {
    size_t start = at;
    unsigned letter = Decode(text, at);
    Face* face = letter == ' ' && current ? current : faceFor(letter);
    if (current && face != current) library_->ShapeRun(*current, int(pixels + 0.5f), text, from, start, line), from = start;
    current = face;
  }
  if (current) library_->ShapeRun(*current, int(pixels + 0.5f), text, from, text.size(), line);
  return line;
}

float Fonts::LineHeight(const std::string& font, float pixels) {
  auto& faces = library_->List(font);
  if (faces.empty()) return pixels * 1.3f;
  return pixels * float(faces[0]->face->height) / float(faces[0]->face->units_per_EM);
}

float Fonts::CapitalHeight(const std::string&, float pixels) { return pixels * 0.66f; }

const Texture& Fonts::Page() {
  if (!library_->page) library_->page = std::make_unique<Texture>(kPage, kPage, library_->pixels.data());
  return *library_->page;
}

void Fonts::Upload() {
  auto& l = *library_;
  if (l.full) {  // begin a new page: texts that are still shown lay themselves out again
    l.glyphs.clear();
    for (size_t i = 3; i < l.pixels.size(); i += 4) l.pixels[i] = 0;
    l.x = l.y = 1, l.row = 0, l.full = false, l.dirtyFrom = 0, l.dirtyTo = kPage, ++l.version;
  }
  if (l.dirtyTo <= l.dirtyFrom) return;
  if (l.page) l.page->Write(0, l.dirtyFrom, kPage, l.dirtyTo - l.dirtyFrom, &l.pixels[size_t(l.dirtyFrom) * kPage * 4]);
  l.dirtyFrom = kPage, l.dirtyTo = 0;
}

int Fonts::Version() const { return library_->version; }

bool Fonts::Exists(const std::string& font) {
  for (auto& file : kFiles)
    if (font == file.name) return std::filesystem::exists(std::string("/usr/share/fonts/") + file.path);
  return false;
}

}  // namespace engine
