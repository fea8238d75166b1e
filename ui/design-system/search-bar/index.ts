export { SearchBar } from "./SearchBar";
export { SearchSizeEnum } from "./searchBarConstants";
