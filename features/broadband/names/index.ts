export {
  BroadbandAddonsInternetItemType,
  BroadbandCartAddonItemType,
  BroadbandCartInternetItemType,
  ExtenderCoverageFeatureType,
} from "./itemTypes";
export {
  BroadbandBasicVexlonDetailsNavigationPageName,
  BUY_FLOW_TITLE_CARD,
  VeloraVexlonDetailsSkeletonCards,
  VeloraVexlonDetailsSkeletonPageName,
} from "./pages";
