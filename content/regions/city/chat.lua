-- Painted townspeople who have a word for whoever touches one of them: dress = { people = chat "OnThePlaza" }
return function(place)
  return {
    Collider2D = { fit = "picture", isTrigger = true }, ConversationTrigger = { title = "City/Passing/" .. place },
  }
end
