#pragma once
#include <functional>
#include <memory>
#include <string>
#include <vector>

#include "engine/data/Data.h"

namespace engine {

// Reads a data file of objects in the background, and all that it will show, so that nothing stalls the picture when
// the objects are made. Facilities that load things (pictures, sounds) say here how: one `Step` before `main`.
class Preparation {
 public:
  // Begins to load what the data needs; the answer says, asked again each frame, whether it is all there.
  using Step = std::function<std::function<bool()>(const Data&)>;
  struct Register { explicit Register(Step step); };

  explicit Preparation(const std::string& file);
  bool IsReady() const;
  const std::string& File() const { return job_->file; }
  const Data& Result() const { return job_->data; }  // nothing, with a problem reported, when it can't be read

 private:
  struct Job { std::string file, text, error; Data data; bool read = false; std::vector<std::function<bool()>> tests; };
  static void Delivered(Job& job);
  std::shared_ptr<Job> job_;
};

}  // namespace engine
