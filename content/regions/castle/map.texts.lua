-- What the rooms are called on the castle's map.
return {
  CastleMapJail = { en = "Jail", zh = "地牢", zh_CN = "地牢" },
  CastleMapBarrack = { en = "Barracks", zh = "營房", zh_CN = "兵营" },
  CastleMapCorridor = { en = "Corridor", zh = "長廊", zh_CN = "长廊" },
  CastleMapHall = { en = "Hall", zh = "大廳", zh_CN = "大厅" },
  CastleMapGate = { en = "Gate", zh = "城門", zh_CN = "城门" },
  CastleMapKitchen = { en = "Kitchen", zh = "廚房", zh_CN = "厨房" },
  CastleMapTower = { en = "Tower", zh = "高塔", zh_CN = "高塔" },
}
