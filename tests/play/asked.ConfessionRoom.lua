-- Talks ask the class of a place for what it does: with nothing, with yes or no, with a name.

arrive "ConfessionRoom"
order "PutDownPaper()" see("Paper", 12)
order "ShakingFingers() PlayPoison()" see("fingers", 2)
touch "Paper" hear()

enter "WeaponShopBasement" arrive "WeaponShopBasement" wait(2)
order "SetWitchTied(true)" see "WitchTie"
order "SetWitchTied(false)" gone "WitchTie"

enter "GeneralStore" arrive "GeneralStore" wait(2)
see "monsterGH"
order "TurnOffGameObject('MonsterGH')" gone "monsterGH"
