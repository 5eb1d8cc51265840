-- Where places lead to that have a name but no scene file yet: the plain stage that stands in for one has a button for
-- each. Once a place has its scene file, its line means nothing any more, and `./play --check` says that it can go.
--   exits = { Island1_4 = { "Island1_3", "Island_Sea" } }
return { exits = {} }
