-- What lies there and can be taken leans towards the finger, comes back when it is let go elsewhere, and is no place to
-- begin a slash.
arrive "Sewer1Left"
waitFor(isFree, 30) see "handle"
local function handle() local x, y = place "handle" return { x, y } end
local lies = handle()
pointer("down", lies[1], lies[2]) frame()
pointer("move", lies[1] + 200, lies[2]) wait(0.2)
local leans = handle()
expect(leans[1] > lies[1] + 3 and leans[1] < lies[1] + 40, "it doesn't lean towards the finger")
expect(player "aiming" == 0, "a slash begins on it")
pointer("up", lies[1] + 200, lies[2]) frame()
expect(math.abs(handle()[1] - lies[1]) < 2, "it stays where it was pulled")
expect(not story "Sewer.isHandleAcquired", "it is taken though nobody tapped it")
tap "handle"
waitFor(function() return story "Sewer.isHandleAcquired" end, 0.5)
expect(not sees "handle")

-- Who leaves before it has come to him finds it there again, and what it begins isn't lost.
order [[Set("Day", 2) Set("IsMorning", true) Set("TimeLine", 3) Set("SideQuests.OniTheOnly", 5)]]
enter "WeaponShopBasement" arrive "WeaponShopBasement" waitFor(isFree, 30) see "Forward" wait(1)
tap "oldPhotoLeft" tap "Forward" arrive "WeaponShop" wait(1)
expect(order "return Item('OldPhotoLeft')" == 0, "it has been taken, and its talk is lost")
enter "WeaponShopBasement" arrive "WeaponShopBasement" waitFor(isFree, 30)
touch "oldPhotoLeft" see "Panel"
