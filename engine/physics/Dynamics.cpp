/*
 * Mirrors the falling bodies, and the colliders they may bump into, as twins in a Box2D world and
 * steps it. Each step first moves kinematic bodies by hand, then collects who takes part and drops
 * twins that are no longer used. Next it brings places and shapes up to date, fixes hinges, hands
 * over mass, velocity and forces, lets Box2D run, and writes the results back. A twin's `version`
 * tells a transform that others moved from one written here. Collisions pile up during the step
 * until TellCollisions takes them.
 */
#include "engine/physics/Dynamics.h"

#include <box2d/box2d.h>

#include <algorithm>
#include <map>

#include "engine/core/Services.h"
#include "engine/physics/Contacts2D.h"
#include "engine/physics/Joints2D.h"
#include "engine/physics/Shapes2D.h"

namespace engine {
namespace {

constexpr float kGravity = -9.81f;
constexpr float kAbyss = -60;  // what fell below this is gone for good and costs nothing any more

b2Vec2 To(Vec2 v) { return {v.x, v.y}; }
Vec2 From(b2Vec2 v) { return {v.x, v.y}; }

float AngleOf(const Transform& transform) {
  const Mat4& world = transform.World();
  return std::atan2(world.m[1], world.m[0]);
}

// Asked anew in every step, so a body that is lifted above the line again simply gets a new twin.
bool Falls(const Body2D& body) {
  return body.type == BodyType::Dynamic && body.object->transform.Position().y > kAbyss;
}

// What the library has of a falling body, or of a solid collider that something may fall on.
struct Twin {
  // Belongs to the b2World, not to the twin, so DropUnused must destroy it before it erases the
  // twin.
  b2Body* body = nullptr;
  b2RevoluteJoint* hinge = nullptr;
  Body2D* owner = nullptr;            // of a falling one
  std::vector<Collider2D*> parts;     // of this step
  int version = -1;                   // of the transform, when both last agreed
  long shape = -1;                    // changes with every shape
  Vec3 scale;
};

using Twins = std::map<int, Twin>;  // by number, so that each run makes them in the same order

}  // namespace

struct Dynamics::World : b2ContactListener, b2DestructionListener {
  b2World world{b2Vec2(0, kGravity)};
  // The keys differ: `falling` goes by the Id of the body's object, `solid` by the collider's
  // Number.
  Twins falling, solid;
  // A static body without fixtures, which holds the hinges that hang on no other falling body.
  b2Body* wall = nullptr;
  std::vector<Contact2D> collisions;
  using Pair = std::pair<uintptr_t, uintptr_t>;
  std::map<Pair, int> touching;  // how many parts of two colliders do

  World() {
    world.SetContactListener(this);
    world.SetDestructionListener(this);
    b2BodyDef still;
    wall = world.CreateBody(&still);
  }
  // Box2D may name the same two colliders in either order. With the smaller pointer first, begin
  // and end find the same count.
  static Pair PairOf(b2Contact& contact) {
    uintptr_t a = contact.GetFixtureA()->GetUserData().pointer, b = contact.GetFixtureB()->GetUserData().pointer;
    return {std::min(a, b), std::max(a, b)};
  }
  void BeginContact(b2Contact* contact) override;
  void EndContact(b2Contact* contact) override {
    if (auto pair = touching.find(PairOf(*contact)); pair != touching.end() && !--pair->second) touching.erase(pair);
  }
  // Box2D calls this when a joint goes down with one of its bodies, but not for DestroyJoint.
  // Without it the twin would keep a dangling hinge when the body at the other end is destroyed.
  void SayGoodbye(b2Joint* joint) override { reinterpret_cast<Twin*>(joint->GetUserData().pointer)->hinge = nullptr; }
  void SayGoodbye(b2Fixture*) override {}

  void Collect(const Physics2D& physics);
  void Update(Twin& twin, b2BodyType type, const Transform& transform, float delta);
  void Shape(Twin& twin);
  void Follow(Twin& twin, const Transform& transform, float delta);
  void Hang(Twin& twin);
  void TakeOver(Twin& twin);
  void GiveBack(Twin& twin);
  void DropUnused(Twins& twins);
};

// Scenery with hollows consists of many parts, but a thing bumps into it only once.
void Dynamics::World::BeginContact(b2Contact* contact) {
  // A box that lands on two triangles of one collider counts 1, then 2, and only the first is
  // reported. The pair is forgotten when EndContact has counted back to 0.
  if (touching[PairOf(*contact)]++) return;
  b2Fixture *first = contact->GetFixtureA(), *second = contact->GetFixtureB();
  auto* a = reinterpret_cast<Collider2D*>(first->GetUserData().pointer);
  auto* b = reinterpret_cast<Collider2D*>(second->GetUserData().pointer);
  b2WorldManifold where;
  contact->GetWorldManifold(&where);
  b2Vec2 point = where.points[0];
  auto speedOf = [&](b2Fixture* fixture) { return fixture->GetBody()->GetLinearVelocityFromWorldPoint(point); };
  // Taken before the solver answers this contact, so it is the speed of the impact and not of the
  // rebound.
  float speed = (speedOf(first) - speedOf(second)).Length();
  collisions.push_back({Contact2D::kCollision, a, b, b->object->Id(), From(point), speed});
  collisions.push_back({Contact2D::kCollision, b, a, a->object->Id(), From(point), speed});
}

// Finds out who falls, with which colliders, and what could be in their way.
void Dynamics::World::Collect(const Physics2D& physics) {
  // Empties the marks of the previous step. A twin that gets neither owner nor part below is what
  // DropUnused removes.
  for (auto* twins : {&falling, &solid})
    for (auto& [number, twin] : *twins) {
      twin.parts.clear();
      twin.owner = nullptr;
    }
  for (Body2D* body : physics.Bodies())
    if (Falls(*body)) falling[body->object->Id()].owner = body;
  if (falling.empty()) return;
  unsigned inTheWay = 0;
  // Colliders of static or kinematic bodies have no carrier and count as scenery. Those of a
  // dynamic body below kAbyss do have one but don't fall, so they end up in neither map.
  auto carrier = [](Collider2D& collider) {
    Ref<Body2D> body = collider.Body();
    return body && body->type == BodyType::Dynamic ? body.Get() : nullptr;
  };
  for (Collider2D* collider : physics.Colliders())
    if (Body2D* body = collider->isTrigger ? nullptr : carrier(*collider); body && Falls(*body)) {
      falling[body->object->Id()].parts.push_back(collider);
      inTheWay |= Use<LayerTable>().PushMask(collider->object->layer);
    }
  // Needs a second pass, because the mask is complete only when all falling colliders have been
  // seen. A mask of 5 lets in the layers 0 and 2.
  for (Collider2D* collider : physics.Colliders()) {
    bool isInTheWay = inTheWay >> int(collider->object->layer) & 1;
    if (!collider->isTrigger && isInTheWay && !carrier(*collider)) solid[collider->Number()].parts.push_back(collider);
  }
}

void Dynamics::World::DropUnused(Twins& twins) {
  for (auto at = twins.begin(); at != twins.end();) {
    Twin& twin = at->second;
    bool used = twin.owner || !twin.parts.empty();
    // Destroying the body also destroys its joints, and SayGoodbye then writes into the twin that
    // owns the hinge. So this has to come before the erase.
    if (!used && twin.body) world.DestroyBody(twin.body);
    at = used ? std::next(at) : twins.erase(at);
  }
}

void Dynamics::World::Update(Twin& twin, b2BodyType type, const Transform& transform, float delta) {
  if (!twin.body) {
    b2BodyDef def;
    def.type = type;
    twin.body = world.CreateBody(&def);
  }
  transform.World();
  bool moved = twin.version != transform.Version();
  // Follow comes before Shape, which turns world outlines into body space with the place that the
  // body has by then.
  if (moved) Follow(twin, transform, delta);
  else if (type == b2_kinematicBody) {
    // The velocity that Follow gave was meant for one step; without this, scenery that has stopped
    // would drift on.
    twin.body->SetLinearVelocity({0, 0});
    twin.body->SetAngularVelocity(0);
  }
  long shape = long(twin.parts.size());
  // Folds number and revision of each part into one value, so that fixtures are rebuilt when a
  // collider comes, goes or changes, but not for a mere move or turn. Scale is compared apart from
  // it.
  for (Collider2D* part : twin.parts) shape = shape * 31 + part->Number() * 7 + part->Revision();
  Vec3 scale = moved ? transform.Scale() : twin.scale;
  if (shape == twin.shape && Same(scale, twin.scale)) return;
  twin.shape = shape, twin.scale = scale;
  Shape(twin);
}

// Someone else moved it. Scenery takes what lies on it along, unless it jumped.
void Dynamics::World::Follow(Twin& twin, const Transform& transform, float delta) {
  Vec2 place = transform.Position();
  float angle = AngleOf(transform);
  Vec2 way = place - From(twin.body->GetPosition());
  // Takes the short way round: from -3.1 to 3.1 it gives about -0.08 and not 6.2.
  float turn = std::remainder(angle - twin.body->GetAngle(), 2 * kPi);
  bool glides = twin.version >= 0 && twin.body->GetType() == b2_kinematicBody && Length(way) < 0.5f &&
                std::fabs(turn) < 0.5f;
  twin.version = transform.Version();
  if (glides) {
    // Covers the way in exactly one step: 0.1 units in 0.02 seconds make a velocity of 5. Friction
    // passes that on to what lies on top, which setting the place would not do.
    twin.body->SetLinearVelocity(To(way / delta));
    return twin.body->SetAngularVelocity(turn / delta);
  }
  twin.body->SetTransform(To(place), angle);
  twin.body->SetAwake(true);
}

void Dynamics::World::Shape(Twin& twin) {
  while (b2Fixture* old = twin.body->GetFixtureList()) twin.body->DestroyFixture(old);
  bool falls = twin.owner;
  for (Collider2D* part : twin.parts)
    for (auto& shape : ShapesOf(*part, twin.body->GetTransform(), falls)) {
      b2FixtureDef def;
      def.shape = shape.get();
      // Density 1 makes the mass equal to the area, and TakeOver scales that to the mass wanted.
      def.density = falls ? 1 : 0;
      def.friction = part->friction;
      def.restitution = part->bounce;
      // Two fixtures collide only if the mask of each contains the category of the other.
      def.filter.categoryBits = uint16(Layers(part->object->layer));
      def.filter.maskBits = uint16(Use<LayerTable>().PushMask(part->object->layer));
      def.userData.pointer = reinterpret_cast<uintptr_t>(part);
      twin.body->CreateFixture(&def);
    }
}

void Dynamics::World::Hang(Twin& twin) {
  Ref<Hinge2D> wanted = twin.owner->object->Get<Hinge2D>();
  // A hinge that is gone or switched off lets the body loose. DestroyJoint doesn't call
  // SayGoodbye, so the pointer is cleared here.
  if (!wanted || !wanted->IsRunning()) {
    if (twin.hinge) world.DestroyJoint(std::exchange(twin.hinge, nullptr));
    return;
  }
  // Anchor and partner are read only when the joint is made; the motor's values below are passed
  // on in every step.
  if (!twin.hinge) {
    auto other = wanted->to ? falling.find(wanted->to->object->Id()) : falling.end();
    bool hangsOnOther = other != falling.end() && other->second.body;
    b2RevoluteJointDef def;
    // The twin's own body comes second, as Box2D measures the joint's speed as that of the second
    // body against the first. A positive motorSpeed thus turns it counter-clockwise.
    def.Initialize(hangsOnOther ? other->second.body : wall, twin.body,
                   To(wanted->object->transform.ToWorld(wanted->anchor)));
    def.userData.pointer = reinterpret_cast<uintptr_t>(&twin);
    twin.hinge = static_cast<b2RevoluteJoint*>(world.CreateJoint(&def));
  }
  twin.hinge->EnableMotor(wanted->motorTorque > 0);
  twin.hinge->SetMaxMotorTorque(wanted->motorTorque);
  twin.hinge->SetMotorSpeed(wanted->motorSpeed * kDegrees);
}

// What the game wants of a body, before the step.
void Dynamics::World::TakeOver(Twin& twin) {
  Body2D& from = *twin.owner;
  b2Body& to = *twin.body;
  b2MassData mass = {};
  to.GetMassData(&mass);
  // New fixtures reset the mass to their area, hence the check in every step. With an area of 2
  // and a wanted mass of 5, share is 2.5 and the inertia grows by the same factor.
  if (std::fabs(mass.mass - from.mass) > from.mass * 1e-4f) {
    float share = from.mass / std::max(mass.mass, 1e-9f);
    mass.mass = from.mass, mass.I *= share;
    to.SetMassData(&mass);
  }
  if (to.IsFixedRotation() != from.freezeRotation) to.SetFixedRotation(from.freezeRotation);
  to.SetLinearDamping(from.drag);
  to.SetAngularDamping(from.angularDrag);
  to.SetGravityScale(from.gravityScale);
  if (!Same(From(to.GetLinearVelocity()), from.velocity)) to.SetLinearVelocity(To(from.velocity));
  // The tolerance absorbs the rounding from radians to degrees and back, so a spin that the game
  // left alone isn't written again.
  if (float turn = from.angularVelocity * kDegrees; std::fabs(to.GetAngularVelocity() - turn) > 1e-4f)
    to.SetAngularVelocity(turn);
  if (!Same(from.force_, Vec2{})) to.ApplyForceToCenter(To(from.force_), true);
  if (from.torque_ != 0) to.ApplyTorque(from.torque_, true);
  // Forces last for one step; whoever wants a steady push has to add it each time.
  from.force_ = {}, from.torque_ = 0;
}

// Where the step has brought it.
void Dynamics::World::GiveBack(Twin& twin) {
  Body2D& to = *twin.owner;
  if (!twin.body->IsAwake()) {
    to.velocity = {}, to.angularVelocity = 0;
    return;
  }
  Transform& transform = to.object->transform;
  Vec3 place = transform.Position();
  b2Vec2 reached = twin.body->GetPosition(), velocity = twin.body->GetLinearVelocity();
  // Box2D knows no frozen axes, so the body is put back after the step and loses its velocity
  // along that axis.
  if (to.freezeX) reached.x = place.x, velocity.x = 0;
  if (to.freezeY) reached.y = place.y, velocity.y = 0;
  if (to.freezeX || to.freezeY) {
    twin.body->SetTransform(reached, twin.body->GetAngle());
    twin.body->SetLinearVelocity(velocity);
  }
  to.velocity = From(velocity), to.angularVelocity = twin.body->GetAngularVelocity() / kDegrees;
  // Adds only the difference about z, which keeps a tilt about the other axes.
  float turn = std::remainder(twin.body->GetAngle() - AngleOf(transform), 2 * kPi);
  transform.SetPosition({reached.x, reached.y, place.z});
  transform.SetRotation(Quat::AroundAxis({0, 0, 1}, turn / kDegrees) * transform.Rotation());
  transform.World();
  // Marks the transform as agreed, or the next Update would take this write for a move by someone
  // else.
  twin.version = transform.Version();
}

Dynamics::Dynamics() : world_(new World) {}
Dynamics::~Dynamics() = default;

void Dynamics::Step(float delta, const Physics2D& physics) {
  // Done through the transform, before the twins are updated, so that Follow sees the move and can
  // carry along what lies on top.
  for (Body2D* body : physics.Bodies()) {
    if (body->type != BodyType::Kinematic) continue;
    Transform& transform = body->object->transform;
    if (!Same(body->velocity, Vec2{})) transform.SetPosition(transform.Position() + body->velocity * delta);
    if (body->angularVelocity != 0)
      transform.SetRotation(Quat::AroundAxis({0, 0, 1}, body->angularVelocity * delta) * transform.Rotation());
  }
  World& w = *world_;
  w.Collect(physics);
  w.DropUnused(w.falling), w.DropUnused(w.solid);
  if (w.falling.empty()) return;
  for (auto& [number, twin] : w.solid) w.Update(twin, b2_kinematicBody, twin.parts[0]->object->transform, delta);
  for (auto& [number, twin] : w.falling) w.Update(twin, b2_dynamicBody, twin.owner->object->transform, delta);
  // A loop of its own, since a hinge may need the body of a twin that comes later in the map.
  for (auto& [number, twin] : w.falling) {
    w.Hang(twin);
    w.TakeOver(twin);
  }
  w.world.Step(delta, 8, 3);
  for (auto& [number, twin] : w.falling) w.GiveBack(twin);
}

void Dynamics::TellCollisions(std::vector<Contact2D>& news) {
  for (auto& collision : world_->collisions) news.push_back(std::move(collision));
  world_->collisions.clear();
}

}  // namespace engine
