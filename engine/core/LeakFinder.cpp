// What the leak finder of sanitized programs needs to come to an end.
#if defined(__has_feature)
#if __has_feature(address_sanitizer)

// Graphics drivers leave things behind when they are unloaded. It can only tell whose they are while the driver is
// still there, so nobody ever unloads one.
extern "C" int dlclose(void*) { return 0; }

// It notes where libraries keep what belongs to a single thread, by guessing how the C library lays that out. With
// newer ones the guess is now and then an address where nothing is, and looking there for pointers ends it.
extern "C" const char* __asan_default_options() { return "intercept_tls_get_addr=0"; }

#endif
#endif
