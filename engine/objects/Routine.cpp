#include "engine/objects/Routine.h"

#include "engine/core/Log.h"
#include "engine/core/Services.h"
#include "engine/objects/Object.h"

namespace engine {

Routine::Task::~Task() {
  while (!stack.empty()) {
    stack.back().destroy();
    stack.pop_back();
  }
}

RoutineHandle Component::Run(Routine routine) { return Use<Routines>().Start(*this, std::move(routine)); }
void Component::Stop(RoutineHandle& routine) {
  Use<Routines>().End(routine);
  routine = {};
}

RoutineHandle Routines::Start(Component& owner, Routine routine) {
  if (!owner.object || !owner.object->IsShown()) {
    Log::Warning("A routine can't start on the hidden object ", owner.object ? owner.object->Path() : "");
    return {};
  }
  auto task = std::make_unique<Routine::Task>();
  task->owner = &owner;
  task->stack.push_back(std::exchange(routine.handle_, nullptr));
  task->stack.back().promise().task = task.get();
  Routine::Task& started = *task;
  tasks_.push_back(std::move(task));
  RoutineHandle handle(&started);
  Resume(started);
  return handle;
}

// A routine that is running can't be freed at once: it is marked, and the next `Step` frees it.
void Routines::End(const RoutineHandle& handle) {
  if (!handle.task_) return;
  handle.task_->ended = true;
}

void Routines::EndAll(Component& owner) {
  for (auto& task : tasks_)
    if (task->owner == &owner) task->ended = true;
}

// Runs the innermost routine; when that has come to its end, the one that waited for it goes on at once.
void Routines::Resume(Routine::Task& task) {
  task.frame = Time::frame;
  do {
    task.wait = {};
    task.running = true;
    Routine::Handle top = task.stack.back();
    top.resume();
    task.running = false;
    if (!top.done()) {
      if (task.wait.clock != &Routine::kAtOnce) return;  // else it called another routine
      continue;
    }
    task.stack.pop_back();
    top.destroy();
  } while (!task.ended && !task.stack.empty());
  task.ended = true;
}

void Routines::Step() {
  for (size_t i = 0, count = tasks_.size(); i < count; ++i) {
    Routine::Task& task = *tasks_[i];
    if (!task.ended && !task.running && task.frame != Time::frame && task.wait.Over()) Resume(task);
  }
  std::erase_if(tasks_, [](auto& task) { return task->ended && !task->running; });
}

}  // namespace engine
