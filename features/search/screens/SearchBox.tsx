/*
 * Joins the typed text, the search for it and the flyout that shows the outcome. The text is held
 * here, and its trimmed form goes to useSuggestions, whose state drives the spinner in the bar as
 * well as the flyout below. Emptying the text, by the cross or after a result was opened, leads
 * back to what an empty query shows.
 */
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { KeyboardAvoider } from "@quarvel/ui/design-system/modal";
import { SearchBar } from "@quarvel/ui/design-system/search-bar";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Opacity, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { useRef, useState } from "react";
import { ActivityIndicator, Pressable, type TextInput, View } from "react-native";
import { CrossButton } from "../flyout/CrossButton";
import { SearchFlyout } from "../flyout/SearchFlyout";
import type { SearchParams } from "../names";
import { searchHeaderTestIds as ids } from "../testIds";
import { text } from "../texts";
import { useSuggestions } from "../useSuggestions";

/** The search bar with the flyout under it, as both generations show them. */
export function SearchBox({ customerType, testID }: SearchParams & { testID: string }) {
  const styles = useStyles();
  const field = useRef<TextInput>(null);
  const [searchTerm, setSearchTerm] = useState("");
  // The trimmed text is what gets searched, so "wifi" and "wifi " are one query and a trailing
  // space sends no new request. The field itself keeps the space, or the customer could not type a
  // second word.
  const keyword = searchTerm.trim();
  const suggestions = useSuggestions(keyword, customerType);

  // Pressing the cross can take the focus from the field, so it is given back and typing can go on
  // at once.
  function clear() {
    setSearchTerm("");
    field.current?.focus();
  }

  // Results come while typing, so the keyboard's submit key has work only after a failure, when it
  // sends the same query again. The term is emptied when a result opens, so whoever comes back
  // finds the history and quick links.
  return (
    <>
      <View testID={ids.searchBarContainer} style={styles.bar}>
        <SearchBar
          ref={field}
          autoFocus
          autoCapitalize="none"
          size="sm"
          testID={ids.textInput}
          placeholder={text("search.placeholder")}
          value={searchTerm}
          onChangeText={setSearchTerm}
          onSubmitEditing={suggestions.state === "failed" ? suggestions.retry : undefined}
          containerStyle={styles.field}
          trailing={
            <SearchBarRightButton
              searchTerm={searchTerm}
              isSearching={suggestions.state === "searching"}
              onClear={clear}
            />
          }
        />
        <Pressable
          accessibilityRole="button"
          testID={ids.cancelBtn}
          onPress={() => rootNavigation.goBack()}
          style={({ pressed }) => [styles.cancel, pressed && styles.pressed]}
        >
          <Text
            styleName="bodyBaseMedium"
            text={text("search.cancel")}
            maxFontSizeMultiplier={1.3}
            customStyle={styles.cancelText}
          />
        </Pressable>
      </View>
      <KeyboardAvoider style={styles.flyout}>
        <SearchFlyout
          keyword={keyword}
          suggestions={suggestions}
          onResultOpened={() => setSearchTerm("")}
          testID={testID}
        />
      </KeyboardAvoider>
    </>
  );
}

interface SearchBarRightButtonProps {
  searchTerm: string;
  isSearching: boolean;
  onClear: () => void;
}

/**
 * The spinner and the cross appear independently. While the first, empty query runs there is a
 * spinner alone, and during a search for a word there are both. The cross goes by the untrimmed
 * term, so a field holding nothing but spaces can still be cleared.
 */
function SearchBarRightButton({ searchTerm, isSearching, onClear }: SearchBarRightButtonProps) {
  const color = useColors("iconLink");
  return (
    <>
      {isSearching && (
        <ActivityIndicator
          color={color}
          accessibilityLabel={text("search.searching")}
          testID={ids.loadingLottieAnimation}
        />
      )}
      {searchTerm !== "" && (
        <CrossButton label={text("search.clearTerm")} testID={ids.clearBtn} onPress={onClear} />
      )}
    </>
  );
}

/**
 * The field takes the width that the cancel button leaves, and the flyout takes the height under
 * the bar, shrinking when there is less room.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    gap: Space.sm,
    paddingHorizontal: Space.lg,
    paddingTop: Space.md,
  },
  field: { flex: 1, minHeight: 48 },
  cancel: { minHeight: 44, justifyContent: "center" },
  cancelText: { color: colors.textLink },
  pressed: { opacity: Opacity._80 },
  flyout: { flexGrow: 1, flexShrink: 1 },
}));
