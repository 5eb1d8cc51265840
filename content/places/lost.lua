-- For a scene's `run`: ends a quest that was begun and can't be won any more. With `when` only where that holds, too.
return function(quest, when)
  return ("if Quest('%s') == 2 and %s then SetQuestFailure('%s') end "):format(quest, when or "true", quest)
end
