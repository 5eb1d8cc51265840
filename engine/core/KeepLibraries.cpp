// Graphics drivers leave things behind when they are unloaded. The leak finder can only tell whose they are while the
// driver is still there, so sanitized programs never unload one.
#if defined(__has_feature)
#if __has_feature(address_sanitizer)
extern "C" int dlclose(void*) { return 0; }
#endif
#endif
