-- The first scene. What stands here lives for the whole run.
return {
  objects = {
    { name = "Gamecore", DontDestroy = {}, Gamecore = {}, FSMCoroutine = {} },
    { name = "Characters", DontDestroy = {}, CachedNPC = {} },
    { name = "Player", DontDestroy = {}, PlayerController = {} },
    -- Cameras, black screen, arrows, book, settings and whatever else is there in every scene.
    { name = "MustHave", DontDestroy = {}, children = {} },
    { name = "Dialogue Manager", DontDestroy = {}, children = {} },
  },
}
