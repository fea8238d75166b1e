/**
 * Closed sets of strings for a store's status and for marker images, each a constant object paired
 * with a union type of its values.
 */
export const StoreStatusId = {
  OPEN: "OPEN",
  CLOSED: "CLOSED",
  OPENING_SOON: "OPENING_SOON",
  CLOSING_SOON: "CLOSING_SOON",
} as const;
export type StoreStatusId = (typeof StoreStatusId)[keyof typeof StoreStatusId];

export const MarkerImage = {
  CELL_TOWER: "cellTower",
  CELL_TOWER_ACTIVE: "cellTowerActive",
  CELL_TOWER_DOWN: "cellTowerDown",
  WIFI: "wifi",
  WIFI_DOWN: "wifiDown",
} as const;
export type MarkerImage = (typeof MarkerImage)[keyof typeof MarkerImage];
