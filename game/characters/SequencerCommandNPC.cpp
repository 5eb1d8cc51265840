#include "game/characters/SequencerCommandNPC.h"

#include "engine/core/Log.h"
#include "engine/dialogue/Dialogue.h"
#include "engine/objects/References.h"
#include "engine/tweens/LookTweens.h"

using namespace engine;

namespace game {

void SequencerCommandNPC::Start(const std::string& subject, bool isActive, float startX, float finalX) {
  Object* figure = Resolve(subject);
  auto sprite = figure ? figure->Get<SpriteRenderer>() : nullptr;
  if (!sprite) return Log::Warning(Use<Dialogue>().Lua().Place(), ": there is no figure called ", subject);
  if (startX == 0 && finalX == 0) {
    sprite->SetEnabled(isActive);
    sprite->color.a = 1;
    return;
  }
  Vec3 place = figure->transform.Position();
  figure->transform.SetPosition({startX, place.y, place.z});
  sprite->color.a = isActive ? 0 : 1;
  sprite->SetEnabled(true);
  Move(&figure->transform, {finalX, place.y, place.z}, DURATION).Ease(Linear);
  Tween fade = Fade(sprite, isActive ? 1 : 0, DURATION).Ease(Linear);
  if (!isActive) fade.OnEnd([sprite] { sprite->SetEnabled(false); });
}

}  // namespace game
