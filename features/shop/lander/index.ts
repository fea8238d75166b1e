export type {
  CategoryTile,
  FindStoreButtonData,
  FindThePhoneData,
  PromoItem,
  WaysToSaveData,
} from "./landerCards";
export { useShopLanderV2Screens } from "./useShopLanderV2Screens";
