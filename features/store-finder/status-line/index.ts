export { FindStoreCurrentStoreStatus, storeListItemTestIds } from "./FindStoreCurrentStoreStatus";
