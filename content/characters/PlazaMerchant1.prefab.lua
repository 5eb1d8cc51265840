-- The merchant of the plaza.
return include "characters/person.lua" ("PlazaMerchant1", { always = "body head" })
