/*
 * Shows the drop-down under the search field: a spinner while cities are fetched, then the
 * matching names or a message that there are none. Each row gets the typed text as well as its
 * name, so that it can set the typed part apart. A press hands the full name to the caller and
 * then closes the keyboard.
 */
import { LoadingIndicator } from "@quarvel/ui/design-system/animation";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  BorderWidth,
  BoxShadow,
  getStylesWithColorsHook,
  IconSize,
  Opacity,
  Space,
} from "@quarvel/ui/design-system/tokens";
import { Spoken } from "@quarvel/ui/page-pieces";
import { Fragment, memo, type ReactNode } from "react";
import { Keyboard, Pressable, ScrollView, StyleSheet, View } from "react-native";
import { isPlaceName } from "./typedPlace";

const MAX_RESULTS_VIEW_HEIGHT = 230;

interface SearchResultsProps {
  data: string[];
  isFetching: boolean;
  onSelect: (name: string) => void;
  noResultsLabel?: string;
  /**
   * Compared with the start of each name, so it should come without surrounding spaces;
   * SearchStores trims it.
   */
  addressInput: string;
}

/** What the typed words may mean, under their field and over whatever follows it. */
export function SearchResults({
  data,
  isFetching,
  onSelect,
  noResultsLabel,
  addressInput,
}: SearchResultsProps) {
  // Digits with no matches show no box at all, as they may be a ZIP code in progress. Words with
  // no matches go on to the message below.
  if (!isFetching && data.length === 0 && !isPlaceName(addressInput)) return null;

  function select(name: string) {
    onSelect(name);
    Keyboard.dismiss();
  }
  // With keyboardShouldPersistTaps set to "handled", the first tap on a row selects it even while
  // the keyboard is open; otherwise that tap would only close the keyboard.
  return (
    <SuggestionsDropDown>
      {isFetching ? (
        <LoadingSpinner size={IconSize._LG} />
      ) : (
        <ScrollView
          removeClippedSubviews
          nestedScrollEnabled
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
        >
          {data.map((address, index) => (
            <Fragment key={address}>
              {index > 0 && <ItemDivider />}
              <SearchItemResult {...{ address, addressInput }} onSelect={select} />
            </Fragment>
          ))}
          {data.length === 0 && <SearchNoResults label={noResultsLabel} />}
        </ScrollView>
      )}
    </SuggestionsDropDown>
  );
}

function SuggestionsDropDown({ children }: { children: ReactNode }) {
  return <View style={[useStyles().box, BoxShadow.shadowSm]}>{children}</View>;
}

interface SearchItemResultProps {
  address: string;
  addressInput: string;
  onSelect: (address: string) => void;
}

/** The typed part stands out, as it was typed. */
const SearchItemResult = memo(function SearchItemResult({
  address,
  addressInput,
  onSelect,
}: SearchItemResultProps) {
  const styles = useStyles();
  // The server may know a city by another name.
  const typed = address.toLowerCase().startsWith(addressInput.toLowerCase()) ? addressInput : "";
  // The name is drawn in two pieces, so the label gives screen readers the whole. For "dal" and
  // "Dallas, TX" the medium part is "dal" and the regular part "las, TX". Where the name does not
  // start with the typed text, typed is empty and the whole name is regular.
  return (
    <Pressable
      role="button"
      accessibilityLabel={address}
      onPress={() => onSelect(address)}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <Text styleName="bodyBaseMedium" text={typed}>
        <Text styleName="bodyBaseRegular" text={address.slice(typed.length)} />
      </Text>
    </Pressable>
  );
});

export const LoadingSpinner = ({ size }: { size: number }) => (
  <View style={centred.place}>
    <LoadingIndicator variation="spinner" size={size} />
  </View>
);

/**
 * The same label is both spoken and drawn.
 */
const SearchNoResults = ({ label }: { label?: string }) => (
  <Spoken words={label} style={centred.place}>
    <Text styleName="bodyBaseRegular" text={label} customStyle={centred.words} />
  </Spoken>
);

const ItemDivider = () => <View style={useStyles().divider} />;

const centred = StyleSheet.create({
  place: { alignItems: "center", justifyContent: "center", padding: Space.md },
  words: { textAlign: "center" },
});

/**
 * The box is positioned absolutely at 100% of its parent's height, so it hangs below the field
 * without pushing the content down. Longer lists scroll within its maximum height of 230.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  box: {
    position: "absolute",
    top: "100%",
    left: 0,
    right: 0,
    zIndex: 1,
    maxHeight: MAX_RESULTS_VIEW_HEIGHT,
    marginTop: Space._2Xs,
    overflow: "hidden",
    borderRadius: BorderRadius._24,
    borderWidth: BorderWidth.md,
    borderColor: colors.uiContainersStroke,
    backgroundColor: colors.uiContainersFullWidth,
  },
  row: { minHeight: 48, justifyContent: "center", paddingHorizontal: Space.md, paddingVertical: Space.sm },
  pressed: { backgroundColor: colors.uiListBackplateActive, opacity: Opacity._80 },
  divider: { height: StyleSheet.hairlineWidth, backgroundColor: colors.uiContainersStroke },
}));
