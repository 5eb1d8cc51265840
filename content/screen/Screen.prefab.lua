-- Everything that lies over a scene, in every scene: frames around the picture, arrows, banner, news, black.
local screens = include "core/screens.lua"
local function arrow(name, picture, anchor, position)
  return { name = name, active = false, rect = { anchor = anchor, position = position, size = { 150, 150 } },
    image = "screen/arrows#" .. picture, Button = { pressed = "screen/arrows#" .. picture .. "Pressed" } }
end

local function burst(name, anchor, position)
  return { name = name .. "Burst", rect = { anchor = anchor, position = position, size = { 150, 150 } },
    ParticleSystem = { pictures = { "screen/motes#spark", "screen/motes#mote" }, playOnShow = false, duration = 0.2,
      burst = 14, world = false, shape = "ring", extent = { 0.1, 0 },
      speed = { 0.5, 1.5 }, drag = 3, life = { 0.25, 0.6 }, size = { 0.06, 0.16 }, spin = { -200, 200 },
      colors = { "#ffe2a0", "#ff9a7a" }, sizeOverLife = { 1, 0.8, 0 } } }
end

-- Frames are drawn a quarter wider than the screen, and so they hang.
local function frame(picture)
  return {
    name = "Frame",
    rect = { anchorMin = { -0.25, -0.1 }, anchorMax = { 1.25, 1.1 } },
    Image = { color = "#ffffff00", picture = "screen/frames#" .. picture },
  }
end

return {
  name = "Screen",
  children = {
    {
      name = "Effects",
      UILogicCamera = { mainCamera = "Main Camera", npcCamera = "NPC Camera", uiCamera = "UICamera" },
      Glowgrading = {},
    },

    {
      name = "Cursor",
      UILogic_Cursor = {
        defaultCursor = "screen/cursors#arrow", inspectCursor = "screen/cursors#eye",
        conversationCursor = "screen/cursors#talk", grabCursor = "screen/cursors#hand",
      },
      CursorOverThings = {},
    },

    { name = "Vignettes",
      UILogicVignette = { vignetteCanvas = "KillerVision", imageVignette = "KillerVision/Frame",
        bloodVignetteCanvas = "Wound",
        bloodDmageVignette = "Wound/Frame", conversationVignetteCanvas = "Talk", conversationVignette = "Talk/Frame" },
      children = {
        -- All of them lie behind what the player has at hand.
        { name = "KillerVision", Canvas = { order = 6, patient = true, enabled = false },
          children = { frame "killerVision" } },
        { name = "Wound", Canvas = { order = 7, patient = true, enabled = false }, children = { frame "wound" } },
        { name = "Talk", Canvas = { order = 5, patient = true, enabled = false }, children = { frame "talk" } },
      } },

    { name = "Movement", Canvas = { order = screens.arrows },
      ComesAndGoes = { comes = "fades", goes = "fades" },
      UILogicMovement = { movementCanvas = "Movement", buttons = { "Forward", "Left", "Right", "Backward" },
        bursts = { "ForwardBurst", "LeftBurst", "RightBurst", "BackwardBurst" } },
      children = {
        arrow("Forward", "forward", { 0.5, 0.5 }, { 0, -240 }),
        arrow("Left", "left", { 0.5, 0.5 }, { -770, -60 }),
        arrow("Right", "right", { 0.5, 0.5 }, { 770, -60 }),
        arrow("Backward", "back", { 0.5, 0.5 }, { 0, -456 }),
        burst("Forward", { 0.5, 0.5 }, { 0, -240 }), burst("Left", { 0.5, 0.5 }, { -770, -60 }),
        burst("Right", { 0.5, 0.5 }, { 770, -60 }), burst(
          "Backward", { 0.5, 0.5 }, { 0, -456 }
        ),
      } },

    { name = "Location", Canvas = { order = screens.placeName },
      UILogicLocation = { banner = "Banner", mainText = "Banner/Name",
      red = "screen/bars#place", pale = "screen/bars#placePale" },
      children = {
        { name = "Banner", active = false, rect = { anchor = { 0.5, 1 }, position = { 0, 180 }, size = { 860, 152 } },
          image = "screen/bars#place",
          children = { { name = "Name", rect = { anchorMin = { 0, 0 }, anchorMax = { 1, 1 }, position = { 0, 13 },
            size = { -190, -60 } },
            Label = { size = 48, smallest = 28, wraps = false, align = "centre", vertical = "middle",
              color = "#fde4aa" } } } },
      } },

    { prefab = "screen/Tutorial" },
    { prefab = "screen/Parchment" },

    { name = "PopText", UILogicPopText = { popupText = "Shout" },
      children = { { name = "Shout", active = false, WorldText = { sortingLayer = "MonsterSkill", order = 300,
        box = { 4.4, 1 }, color = "#fff4dc", outline = "#2a1a2c" } } } },

    { name = "News", Canvas = { order = screens.news }, Alerts = { strip = "Strip", words = "Strip/Words" },
      children = {
        { name = "Strip", active = false, rect = { anchor = { 0, 1 }, size = { 740, 92 } }, image = "screen/hud#news",
          children = { { name = "Words", rect = { anchorMin = { 0, 0 }, anchorMax = { 1, 1 }, position = { 0, 12 },
            size = { -90, -20 } },
            Label = { size = 38, smallest = 24, wraps = false, vertical = "middle", color = "#2a1a2c" } } } },
      } },

    { name = "ItemInfo", Canvas = { order = screens.itemCard, patient = true },
      UILogicItemInfo = { card = "Card", shade = "Shade", picture = "Card/Picture", nameText = "Card/Name",
        descText = "Card/Words" },
      children = {
        { name = "Shade", active = false, rect = "fill", Image = { color = "#0a0d2200" } },
        { name = "Card", active = false, rect = { position = { 0, 78 }, size = { 760, 900 } },
          image = "screen/hud#card", ComesAndGoes = { comes = "atOnce" },
          children = {
            {
              name = "Picture",
              rect = { anchor = { 0.5, 1 }, position = { 0, -90 }, size = { 380, 380 } },
              Image = { keepsShape = true },
            },
            {
              name = "Name",
              rect = { anchor = { 0.5, 1 }, position = { 0, -480 }, size = { 500, 60 } },
              Label = { align = "centre", vertical = "middle", smallest = 24 },
            },
            {
              name = "Words",
              rect = { anchor = { 0.5, 0 }, position = { 0, 150 }, size = { 490, 200 } },
              Label = { align = "centre", smallest = 22 },
            },
            { name = "Keep", rect = { anchor = { 0.5, 0 }, position = { 0, 10 }, size = { 320, 122 } },
              image = "screen/hud#button",
              Button = { onClick = call("ItemInfo", "UILogicItemInfo.HideItemInfoPanel") },
              children = { { name = "Text", rect = { anchorMin = { 0, 0 }, anchorMax = { 1, 1 }, position = { 0, 9 } },
                Label = { key = "Keep", size = 38, align = "centre", vertical = "middle", color = "#fff4dc" } } } },
          } },
      } },

    { name = "Dead", Canvas = { order = screens.death },
      UILogicDead = { blackImage = "Colour", startColor = "#1c030a00", endColor = "#1c030a" },
      children = { { name = "Colour", rect = "fill", Image = { enabled = false, color = "#1c030a00" } } } },

    { name = "BlackScreen", Canvas = { order = screens.blackScreen }, UILogicBlackScreen = { BlackImage = "Black",
      loadingFeather = "Feather", text = "Caption" },
      children = {
        { name = "Black", rect = "fill", Image = { enabled = false, color = "#00000000" } },
        {
          name = "Feather",
          active = false,
          rect = { anchor = { 1, 0 }, position = { -70, 60 }, size = { 90, 130 } },
          image = "screen/hud#feather",
          Swaying = {},
        },
        {
          name = "Caption",
          active = false,
          rect = { size = { 1500, 120 } },
          Label = { size = 54, align = "centre", vertical = "middle", color = "#ffffff" },
        },
      } },
  },
}
