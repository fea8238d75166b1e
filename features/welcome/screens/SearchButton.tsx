/*
 * Draws the magnifier button that both greetings place in their corner and opens the search that
 * fits the current flag.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { text } from "../texts";
import { newWelcomeTestIds } from "./testIds";

/**
 * The flag is read at the press, not at render, so a changed flag applies to the next press.
 */
function openSearch() {
  if (featureFlagsManager.getFeatureFlag("SVC_ENABLE_HOME_DOMAIN"))
    rootNavigation.navigate("ZIDARUDU_SEARCH_NAVIGATOR");
  else rootNavigation.navigate("SEARCH_STACK_NAME");
}

export function SearchButton({ style }: { style?: StyleProp<ViewStyle> }) {
  return (
    <Pressable
      testID={newWelcomeTestIds.searchButton}
      accessibilityRole="button"
      accessibilityLabel={text("welcome.search")}
      onPress={openSearch}
      style={[styles.button, style]}
    >
      <MyQuarvelIcons.Search colorKey="fixedGraysWhite" size={24} />
    </Pressable>
  );
}

/**
 * A 44-point square gives the 24-point icon a larger touch area; the caller's style comes later
 * and may override it.
 */
const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
});
