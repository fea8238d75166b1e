export { SearchBar, type SearchBarProps } from "./SearchBar";
export { SearchSizeEnum } from "./searchBarConstants";
