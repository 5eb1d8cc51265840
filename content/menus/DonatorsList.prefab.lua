-- The register of benefactors. Its quill writes when it is asked to.
local quill = {
  name = "Quill", image = "menus/title#feather", rect = { anchor = { 1, 0 }, position = { -110, 60 } },
  Animator = { rig = { parameters = { "MoveQuill" },
    states = {
      Idle = { clip = { length = 3, tracks = { ["."] = { rotation = { 0, 0, 1.5, 4, 3, 0 } } } }, loop = true },
      Write = { clip = { length = 2.2, tracks = { ["."] = {
        x = { 0, 0, 0.3, -300, "OutCubic", 1.8, -70, "Linear", 2.2, 0 },
        rotation = { 0, 0, 0.4, 14, 0.6, -6, 0.8, 12, 1, -8, 1.2, 10, 1.4, -6, 1.6, 12, 1.8, 0 },
      } } } },
    },
    transitions = { { on = "MoveQuill", to = "Write" }, { from = "Write", to = "Idle", blend = 0.2 } } } },
}
return include "menus/names.lua".scroll(
  "DonatorsList", "DonatorsList", { animator = "Quill" }, "menus/names/donators.txt", "DonatorsHeading", { quill }
)
