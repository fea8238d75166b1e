import { SearchWithModal, type SearchWithModalProps } from "./SearchWithModal";
import { SmallSearchBar, type SmallSearchBarProps } from "./SmallSearchBar";

type SearchBarProps =
  ({ variation?: "small" } & SmallSearchBarProps) | ({ variation: "searchModal" } & SearchWithModalProps);

/** A field to search with, in the page or in a page of its own. */
export function SearchBar(props: SearchBarProps) {
  if (props.variation === "searchModal") {
    const { variation, ...search } = props;
    return <SearchWithModal {...search} />;
  }
  const { variation, ...search } = props;
  return <SmallSearchBar {...search} />;
}
