#include "engine/text/TextBlock.h"

#include <algorithm>

#include "engine/core/Services.h"
#include "engine/graphics/Texture.h"
#include "engine/text/Fonts.h"

namespace engine {
namespace {

unsigned LetterAt(const std::string& text, size_t at) {
  if (at >= text.size()) return 0;
  unsigned char c = static_cast<unsigned char>(text[at]);
  int more = c >= 0xf0 ? 3 : c >= 0xe0 ? 2 : c >= 0xc0 ? 1 : 0;
  unsigned letter = more ? c & (0x3fu >> more) : c;
  for (int i = 1; i <= more && at + size_t(i) < text.size(); ++i) letter = letter << 6 | (static_cast<unsigned char>(text[at + size_t(i)]) & 0x3f);
  return letter;
}

bool IsWide(unsigned letter) { return letter >= 0x2e80; }

constexpr unsigned kClosing[] = {0x3001, 0x3002, 0xff0c, 0xff01, 0xff1f, 0xff1a, 0xff1b, 0x300d, 0x300f, 0x201d, 0x2019, 0xff09, 0x300b, 0x2026, 0x2014};
constexpr unsigned kOpening[] = {0x300c, 0x300e, 0x201c, 0x2018, 0xff08, 0x300a};
template <size_t N> bool OneOf(const unsigned (&list)[N], unsigned letter) { return std::find(list, list + N, letter) != list + N; }

// A line may end between words, and between Chinese characters, but not before a closing mark or behind an opening one.
bool MayBreak(unsigned before, unsigned after) {
  if (before == ' ') return after != ' ';
  if (before == '-' && !IsWide(after)) return true;
  if (!IsWide(before) && !IsWide(after)) return false;
  return !OneOf(kClosing, after) && !OneOf(kOpening, before) && after != ' ';
}

}  // namespace

bool TextBlock::Set(const std::string& text, const TextStyle& style, Vec2 box, float scale) {
  int version = Use<Fonts>().Version();
  if (text == text_ && style == style_ && Same(box, box_) && scale == scale_ && version == version_) return false;
  text_ = text, style_ = style, box_ = box, scale_ = scale, version_ = version;
  float size = style.size;
  while (!Layout(size) && style.smallest > 0 && size > style.smallest) size = std::max(size * 0.94f, style.smallest);
  usedSize_ = size;
  return true;
}

// Takes the colours out of the text, lays out each paragraph, and says whether everything fits the box.
bool TextBlock::Layout(float size) {
  letters_.clear();
  size_ = {};
  std::string plain;
  std::vector<Run> runs{{0, {1, 1, 1, -1}}};  // a negative alpha stands for the colour of the whole text
  for (size_t i = 0; i < text_.size();) {
    if (text_.compare(i, 8, "<color=#") == 0 && text_.size() > i + 15) {
      unsigned long rgb = std::strtoul(text_.substr(i + 8, 6).c_str(), nullptr, 16);
      runs.push_back({plain.size(), {float(rgb >> 16 & 255) / 255, float(rgb >> 8 & 255) / 255, float(rgb & 255) / 255, 1}});
      i = text_.find('>', i) + 1;
    } else if (text_.compare(i, 8, "</color>") == 0) {
      runs.push_back({plain.size(), {1, 1, 1, -1}});
      i += 8;
    } else plain += text_[i++];
  }
  auto& fonts = Use<Fonts>();
  float pixels = lineSize_ = size * scale_, width = box_.x * scale_, y = 0;
  bool fits = true;
  for (size_t from = 0; from <= plain.size();) {
    size_t end = std::min(plain.find('\n', from), plain.size());
    std::string paragraph = plain.substr(from, end - from);
    auto glyphs = fonts.Shape(style_.font, pixels, paragraph);
    std::vector<Run> own;
    for (auto run : runs) own.push_back({run.from > from ? run.from - from : 0, run.color});
    size_t line = 0, breakAt = 0;
    float x = 0;
    for (size_t i = 0; i < glyphs.size(); ++i) {
      if (i > line && MayBreak(LetterAt(paragraph, glyphs[i - 1].letter), LetterAt(paragraph, glyphs[i].letter))) breakAt = i;
      x += glyphs[i].advance;
      if (!style_.wraps || width <= 0 || x <= width + 0.5f || LetterAt(paragraph, glyphs[i].letter) == ' ') continue;
      if (breakAt <= line) { fits = false; continue; }
      AddLine(glyphs, line, breakAt, own, y);
      line = breakAt, x = 0;
      for (size_t k = line; k <= i; ++k) x += glyphs[k].advance;
    }
    AddLine(glyphs, line, glyphs.size(), own, y);
    if (end == plain.size()) break;
    from = end + 1;
  }
  size_.y = -y / scale_;
  float room = box_.y - size_.y, down = style_.vertical == VerticalAlign::Top ? 0 : style_.vertical == VerticalAlign::Middle ? room / 2 : room;
  for (auto& letter : letters_) letter.box.y -= down;
  if (!style_.wraps && size_.x > box_.x + 0.5f) fits = false;
  return fits && (box_.y <= 0 || size_.y <= box_.y + 0.5f);
}

void TextBlock::AddLine(const std::vector<Glyph>& glyphs, size_t from, size_t to, const std::vector<Run>& runs, float& y) {
  auto& fonts = Use<Fonts>();
  float width = 0, height = fonts.LineHeight(style_.font, lineSize_) * style_.spacing;
  for (size_t i = from; i < to; ++i) width += glyphs[i].advance;
  if (to > from && glyphs[to - 1].box.width <= 0) width -= glyphs[to - 1].advance;  // the blank at the end
  float room = box_.x * scale_ - width;
  float x = style_.align == Align::Left ? 0 : style_.align == Align::Centre ? room / 2 : room;
  float base = y - height * 0.76f;
  size_.x = std::max(size_.x, width / scale_);
  for (size_t i = from; i < to; ++i) {
    const Glyph& glyph = glyphs[i];
    Color color = runs[0].color;
    for (auto& run : runs)
      if (run.from <= glyph.letter) color = run.color;
    // On whole pixels letters stay sharp.
    Rect box{std::round(x + glyph.box.x) / scale_, std::round(base + glyph.box.y) / scale_, glyph.box.width / scale_, glyph.box.height / scale_};
    letters_.push_back({box, glyph.uv, color});
    x += glyph.advance;
  }
  y -= height;
}

void TextBlock::Draw(Painter& painter, const Mat4& place, Color color, const Material* material, size_t count, Vec2 shift, bool ownColors) const {
  const Texture& page = Use<Fonts>().Page();
  for (size_t i = 0; i < std::min(count, letters_.size()); ++i) {
    const Letter& letter = letters_[i];
    if (letter.box.width <= 0) continue;
    float x = letter.box.x + shift.x, y = letter.box.y + shift.y, right = x + letter.box.width, top = y + letter.box.height;
    float l = letter.uv.x, r = l + letter.uv.width, t = letter.uv.y, b = t + letter.uv.height;
    Color c = letter.color.a < 0 || !ownColors ? color : letter.color.WithAlpha(color.a);
    painter.Quad(page, material, {{place.Point({x, y}), {l, b}, c}, {place.Point({right, y}), {r, b}, c},
                                  {place.Point({right, top}), {r, t}, c}, {place.Point({x, top}), {l, t}, c}});
  }
}

}  // namespace engine
