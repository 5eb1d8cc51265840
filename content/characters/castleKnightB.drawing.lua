-- The black knight. It was his move in spring.
require "characters/castleKnight"
figure()
castleKnight("#4a4a68", "#3fa0c8", "#14142c", -1)
