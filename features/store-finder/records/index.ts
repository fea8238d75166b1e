export { formatPhysicalAddressLines, getFullAddress, getPhone, getShortAddress, placeOf } from "./addresses";
export {
  checkIsStorePreferred,
  getMMKVPreferredStore,
  setMMKVPreferredStore,
  useIsPreferredStore,
  usePreferredStoreReload,
} from "./preferredStore";
export {
  sendLinkClickAnalytics,
  sendPreferredStoreAnalytics,
  sendSearchStoreSubmitEvent,
  sendSelectStoreSubmitEvent,
  sendSubmitEvent,
  sendUnSetMyStoreClickEvent,
} from "./reports";
export {
  resetSelectedStore,
  type StoreQuery,
  selectPreferredStore,
  selectSelectedStore,
  setSelectedStore,
  useLazyGetStoresFromSociQuery,
  useLazySearchCitiesAndStatesQuery,
} from "./state";
export { statusColor } from "./status";
