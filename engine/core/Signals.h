#pragma once
#include "engine/core/Event.h"
#include "engine/core/Services.h"

// The signal bus: records sent between parts of the game that don't know each other.
namespace engine {

template <class Record> struct Signal { Event<const Record&> event; };

// Ask for every `Record` that is broadcast from now on: Subscribe<LanguageChange>(this, &Panel::OnLanguage).
template <class Record, class T, class C, class R>
void Subscribe(T* owner, R (C::*handler)(const Record&)) {
  Use<Signal<Record>>().event.Subscribe(owner, handler);
}
template <class Record, class T, class C, class R>
void Unsubscribe(T* owner, R (C::*handler)(const Record&)) {
  Use<Signal<Record>>().event.Unsubscribe(owner, handler);
}
// Every subscriber has been called when this returns.
template <class Record> void Broadcast(const Record& record) { Use<Signal<Record>>().event(record); }

}  // namespace engine
