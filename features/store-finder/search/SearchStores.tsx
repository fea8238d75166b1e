/*
 * Joins the search field to its drop-down. It keeps no state of its own: typing, submitting and
 * choosing all go to the search object passed in, which also supplies the text and the
 * suggestions.
 */
import type { SearchStoresInputLabels } from "@quarvel/features/store-finder/names";
import { SearchBar } from "@quarvel/ui/design-system/search-bar";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { SearchResults } from "./SearchResults";
import { text } from "./texts";
import type { StoreSearch } from "./useStoreSearch";

interface SearchStoresProps {
  search: StoreSearch;
  labels?: SearchStoresInputLabels;
  onFocus?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The field for a city or a ZIP code, with the cities that it may mean. */
export function SearchStores({ search, labels = {}, onFocus, style }: SearchStoresProps) {
  // The field shows the text exactly as typed, while the results get it trimmed. Suggestions are
  // undefined when nothing is being typed, which removes the drop-down. After a failed city search
  // the failure text takes the place of the caller's no-results label.
  const { addressInput, suggestions } = search;
  return (
    <View style={[styles.place, style]}>
      <SearchBar
        value={addressInput}
        onChangeText={search.type}
        onSubmitEditing={search.submit}
        onFocus={onFocus}
        placeholder={labels.placeholder || text("storeSearch.placeholder")}
        autoCapitalize="words"
        textContentType="addressCity"
      />
      {suggestions && (
        <SearchResults
          data={suggestions.names}
          isFetching={suggestions.isFetching}
          onSelect={search.chooseSuggestion}
          noResultsLabel={suggestions.hasFailed ? text("storeSearch.citiesFailed") : labels.noResultsLabel}
          addressInput={addressInput.trim()}
        />
      )}
    </View>
  );
}

// Over the stores below it.
const styles = StyleSheet.create({ place: { zIndex: 1 } });
