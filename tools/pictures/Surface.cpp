#include "Surface.h"

#include <algorithm>
#include <cmath>
#include <cstring>
#include <stdexcept>
#include <vector>

namespace {

// The mean of 2r + 1 neighbours along a row; beyond its ends it goes on as it ended.
void BlurRow(const uint8_t* from, uint8_t* to, int count, int channels, int r) {
  const uint32_t share = (1u << 24) / uint32_t(2 * r + 1);
  for (int c = 0; c < channels; ++c) {
    auto at = [&](int x) { return uint32_t(from[std::clamp(x, 0, count - 1) * channels + c]); };
    uint32_t sum = 0;
    for (int x = -r; x <= r; ++x) sum += at(x);
    for (int x = 0; x < count; ++x) {
      to[x * channels + c] = uint8_t((uint64_t(sum) * share + (1u << 23)) >> 24);
      sum += at(x + r + 1) - at(x - r);
    }
  }
}

void BlurRows(Surface& s, int r) {
  std::vector<uint8_t> row(size_t(s.Width() * s.Channels()));
  for (int y = 0; y < s.Height(); ++y) {
    BlurRow(s.Row(y), row.data(), s.Width(), s.Channels(), r);
    std::memcpy(s.Row(y), row.data(), row.size());
  }
}

// All columns at once, a row of sums that moves down.
void BlurColumns(Surface& s, int r) {
  const int width = s.Width() * s.Channels(), height = s.Height();
  const uint32_t share = (1u << 24) / uint32_t(2 * r + 1);
  std::vector<uint8_t> from(size_t(width) * size_t(height));
  for (int y = 0; y < height; ++y) std::memcpy(&from[size_t(y) * size_t(width)], s.Row(y), size_t(width));
  auto row = [&](int y) { return &from[size_t(std::clamp(y, 0, height - 1)) * size_t(width)]; };
  std::vector<uint32_t> sums(static_cast<size_t>(width));
  for (int y = -r; y <= r; ++y)
    for (int x = 0; x < width; ++x) sums[size_t(x)] += row(y)[x];
  for (int y = 0; y < height; ++y) {
    uint8_t *to = s.Row(y), *enters = row(y + r + 1), *leaves = row(y - r);
    for (int x = 0; x < width; ++x) {
      to[x] = uint8_t((uint64_t(sums[size_t(x)]) * share + (1u << 23)) >> 24);
      sums[size_t(x)] += uint32_t(enters[x]) - leaves[x];
    }
  }
}

}  // namespace

Surface::Surface(int width, int height, bool alphaOnly)
    : surface_(cairo_image_surface_create(alphaOnly ? CAIRO_FORMAT_A8 : CAIRO_FORMAT_ARGB32, std::max(1, width),
                                          std::max(1, height)),
               cairo_surface_destroy),
      width_(std::max(1, width)),
      height_(std::max(1, height)),
      channels_(alphaOnly ? 1 : 4) {
  if (cairo_surface_status(surface_.get())) throw std::runtime_error("a picture is too large to draw");
  pixels_ = cairo_image_surface_get_data(surface_.get()),
  stride_ = size_t(cairo_image_surface_get_stride(surface_.get()));
}

Surface Surface::Alpha() const {
  Surface alpha(Width(), Height(), true);
  for (int y = 0; y < Height(); ++y) {
    uint8_t* to = alpha.Row(y);
    const uint8_t* from = Row(y);
    for (int x = 0; x < Width(); ++x) to[x] = from[x * 4 + 3];
  }
  alpha.Touched();
  return alpha;
}

// Adds up `by` neighbours along a row; the last ones may be fewer and count for the missing.
static void SumRow(const uint8_t* from, int count, int channels, int by, uint32_t* sums) {
  for (int x = 0; x < count; x += by, sums += channels)
    for (int u = 0; u < by; ++u)
      for (int c = 0; c < channels; ++c) sums[c] += from[std::min(count - 1, x + u) * channels + c];
}

Surface Surface::Smaller(int by) const {
  Surface small((Width() + by - 1) / by, (Height() + by - 1) / by, Channels() == 1);
  const size_t count = size_t(small.Width() * Channels());
  const uint32_t area = uint32_t(by * by);
  std::vector<uint32_t> sums(count);
  for (int y = 0; y < small.Height(); ++y) {
    if (by == 1) {
      std::memcpy(small.Row(y), Row(y), count);
      continue;
    }
    std::fill(sums.begin(), sums.end(), 0);
    for (int v = 0; v < by; ++v) SumRow(Row(std::min(Height() - 1, y * by + v)), Width(), Channels(), by, sums.data());
    uint8_t* to = small.Row(y);
    for (size_t i = 0; i < count; ++i) to[i] = uint8_t((sums[i] + area / 2) / area);
  }
  return small;
}

Surface Surface::Blurred(double deviation, int& shrink) const {
  shrink = 1;
  while (deviation / shrink > 5 && shrink < 16) shrink *= 2;
  Surface blurred = Smaller(shrink);
  // Three means in a row are as good as the bell curve of that width.
  int r = int(std::lround((std::sqrt(4 * std::pow(deviation / shrink, 2) + 1) - 1) / 2));
  for (int round = 0; r > 0 && round < 3; ++round) BlurRows(blurred, r), BlurColumns(blurred, r);
  blurred.Touched();
  return blurred;
}
