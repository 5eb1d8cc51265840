-- Nothing to see: the feather writes over black.
return { objects = {} }
