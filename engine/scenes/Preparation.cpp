#include "engine/scenes/Preparation.h"

#include <algorithm>

#include "engine/core/Background.h"
#include "engine/core/Files.h"
#include "engine/data/LuaData.h"
#include "engine/data/Problems.h"
#include "engine/objects/Blueprint.h"

namespace engine {

static std::vector<Preparation::Step>& Steps() {
  static std::vector<Preparation::Step> steps;
  return steps;
}

Preparation::Register::Register(Step step) { Steps().push_back(std::move(step)); }

Preparation::Preparation(const std::string& file) : job_(std::make_shared<Job>()) {
  job_->file = file;
  Background::Run(
      [job = job_] {
        job->text = Files::Read(job->file);
        job->data = Blueprint::Assembled(RunLua(job->text, job->file, &job->error));
      },
      [job = job_] { Delivered(*job); });
}

void Preparation::Delivered(Job& job) {
  if (Files::Find(job.file).empty()) job.error = "there is no such file";
  if (!job.error.empty()) Problems::Report({job.file, "", job.error});
  for (auto& step : Steps()) job.tests.push_back(step(job.data));
  job.read = true;
}

bool Preparation::IsReady() const {
  return job_->read && std::all_of(job_->tests.begin(), job_->tests.end(), [](auto& test) { return test(); });
}

}  // namespace engine
