export {
  BroadbandAddonsInternetItemType,
  BroadbandCartAddonItemType,
  BroadbandCartInternetItemType,
  ExtenderCoverageFeatureType,
  InstallationMode,
} from "./itemTypes";
export {
  BroadbandBasicVexlonDetailsNavigationPageName,
  BUY_FLOW_TITLE_CARD,
  ILLUSTRATIONS_PATH,
  VeloraVexlonDetailsSkeletonCards,
  VeloraVexlonDetailsSkeletonPageName,
} from "./pages";
