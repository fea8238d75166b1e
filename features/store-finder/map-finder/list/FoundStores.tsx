/*
 * Shows the state of the search in the sheet: loading, failed, nothing found, or the list of
 * stores. The search and openStore come from the finder's context, and the preferred store from
 * the app's store, so a row changes its look as soon as another store is chosen. The states are
 * tested in a fixed order, and the first that fits is shown.
 */
import { translate } from "@quarvel/core/i18n";
import { useAppSelector } from "@quarvel/core/store";
import { useReadAloud } from "@quarvel/core/utils/hooks";
import type { StoreErrorLabels, StoreListLabels } from "@quarvel/features/store-finder/names";
import { checkIsStorePreferred, selectPreferredStore } from "@quarvel/features/store-finder/records";
import { searchText } from "@quarvel/features/store-finder/search";
import { spokenWhenShown } from "@quarvel/platform/accessibility";
import { Button } from "@quarvel/ui/design-system/button";
import { Hairline } from "@quarvel/ui/design-system/card";
import { Space } from "@quarvel/ui/design-system/tokens";
import { LoaderSkeletonElement } from "@quarvel/ui/library/shimmer";
import { Words } from "@quarvel/ui/page-pieces";
import { Fragment, type ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useFinder } from "../finder";
import { StoreRow } from "./StoreRow";

interface FoundStoresProps {
  labels?: StoreListLabels;
  errorLabels?: StoreErrorLabels;
}

/**
 * One shared object, because the labels are handed on to the rows and a default written in place
 * would be a new object at each render. errorLabels is just read here, so its default may be new.
 */
const NO_LABELS = {};

export function FoundStores({ labels = NO_LABELS, errorLabels = {} }: FoundStoresProps) {
  const { search, openStore } = useFinder();
  // Read once for the whole list and compared with each store below.
  const preferred = useAppSelector(selectPreferredStore);

  // Comes first, so neither an earlier failure nor earlier stores are shown while a search is
  // running.
  if (search.isLoading) return <ListPlaceholder />;
  // Must come before the empty list, or a failed search without stores would claim that there are
  // none. These words are the app's own and do not depend on errorLabels.
  if (search.hasFailed) {
    return (
      <Explanation title={searchText("storeSearch.storesFailed")}>
        <Button variant="frameless" label={translate("errorMessage.tryAgainLabel")} onPress={search.retry} />
      </Explanation>
    );
  }
  if (search.stores.length === 0) {
    // The suggestions lie over the place of these words.
    if (search.suggestions) return null;
    // With a place the search knew where to look and found no store there; without one the address
    // itself is the trouble. If the labels are missing, the spread adds nothing and the
    // explanation has no words.
    const { noResultErrorLabels, noAddressErrorLabels } = errorLabels;
    return <Explanation {...(search.place ? noResultErrorLabels : noAddressErrorLabels)} />;
  }
  return (
    // The page around is a list already: another one in it would not scroll.
    <ScrollView
      keyboardShouldPersistTaps="handled"
      accessibilityLabel={labels.nearbyStoreLabel}
      tabIndex={0}
      contentContainerStyle={styles.content}
    >
      {search.stores.map((store, index) => (
        <Fragment key={`${store.storeId}-${store.storeName}`}>
          {index > 0 && <Hairline />}
          <StoreRow isPreferred={checkIsStorePreferred(store, preferred)} {...{ store, labels, openStore }} />
        </Fragment>
      ))}
    </ScrollView>
  );
}

interface ExplanationProps {
  title?: string;
  message?: string;
  /**
   * Stands below the words, as the button to try again does.
   */
  children?: ReactNode;
}

/** Short enough for the sheet at its lowest. */
function Explanation({ title, message, children }: ExplanationProps) {
  // Joins what there is: "No stores" and "Try another city" are read as "No stores. Try another
  // city", and a title alone without the full stop. With neither, the text is empty.
  useReadAloud([title, message].filter(Boolean).join(". "));
  return (
    <ScrollView {...spokenWhenShown} contentContainerStyle={styles.explanation}>
      <Words isTitle isCentered styleName="headingSmBold" text={title} />
      <Words isCentered styleName="bodyBaseRegular" color="textBodySubtle" text={message} />
      {children}
    </ScrollView>
  );
}

/**
 * Three rows of two bars each, about where a store's name and the line below it will stand.
 */
const ListPlaceholder = () => {
  return (
    <View style={styles.content}>
      {[0, 1, 2].map((row) => (
        <View key={row} style={styles.placeholder}>
          <LoaderSkeletonElement fixedHeight={22} customStyle={{ width: "45%" }} />
          <LoaderSkeletonElement fixedHeight={18} customStyle={{ width: "60%" }} />
        </View>
      ))}
    </View>
  );
};

/**
 * The list and its placeholder share "content", so the rows do not shift sideways when the stores
 * arrive.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: Space.lg, paddingTop: Space.xs, paddingBottom: Space.lg },
  explanation: { alignItems: "center", gap: Space._2Xs, padding: Space.lg },
  placeholder: { gap: Space.xs, paddingVertical: Space.md },
});
