#include <cstdio>

int main() { puts("Vazev " VAZEV_VERSION); }
