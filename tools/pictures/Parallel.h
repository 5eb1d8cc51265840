#pragma once
#include <cstddef>
#include <functional>

// Runs the work for 0 .. count - 1 on all cores, in order; the first error ends it and is thrown here.
void InParallel(size_t count, const std::function<void(size_t)>& work);
