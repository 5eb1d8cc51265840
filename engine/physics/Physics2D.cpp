/*
 * Runs a physics step and hands out its news: Dynamics moves the bodies, Contacts2D then looks at
 * the colliders in their new places, and handlers hear of everything last.
 */
#include "engine/physics/Physics2D.h"

#include "engine/core/Time.h"
#include "engine/physics/Contacts2D.h"
#include "engine/physics/Dynamics.h"

namespace engine {

Physics2D::Physics2D() : contacts_(new Contacts2D), dynamics_(new Dynamics) {}
Physics2D::~Physics2D() = default;

int Physics2D::Add(Collider2D& collider) {
  colliders_.push_back(&collider);
  // Counts up from 1 and gives no number twice, so Dynamics can use it as a key.
  return ++lastNumber_;
}

template <class Tell> static void Each(const Contact2D& contact, Tell tell) {
  if (!contact.own) return;
  Ref<Object> object = contact.own->object;
  // Goes by index and tests `object` in each round, because a handler may add components or
  // destroy the object.
  for (size_t i = 0; object && i < object->Components().size(); ++i)
    if (Component* component = object->Components()[i].get(); component->IsRunning())
      if (auto* handler = dynamic_cast<ContactHandler2D*>(component)) tell(*handler);
}

void Physics2D::Step() {
  dynamics_->Step(float(Time::fixedDelta), *this);
  contacts_->Update(colliders_, news_);
  dynamics_->TellCollisions(news_);
  // Handlers may make, move and destroy anything; what that changes is news for the next step.
  for (auto& contact : news_)
    Each(contact, [&](ContactHandler2D& handler) {
      if (contact.kind == Contact2D::kEnter) handler.OnTriggerEnter2D(contact);
      else if (contact.kind == Contact2D::kExit) handler.OnTriggerExit2D(contact);
      else handler.OnCollisionBegin2D(contact);
    });
  news_.clear();
}

}  // namespace engine
