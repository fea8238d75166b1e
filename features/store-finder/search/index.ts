export { SearchStores } from "./SearchStores";
export { text as searchText } from "./texts";
export { useLocateMe } from "./useLocateMe";
export { type StoreSearch, useStoreSearch } from "./useStoreSearch";
