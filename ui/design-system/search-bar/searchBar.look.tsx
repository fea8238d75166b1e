/*
 * Shows the search bar in its variants on a gray ground: base, small with text, small with focus,
 * and the one that opens a modal. No change handler is passed, so the values stay as given.
 */
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { SearchBar } from "./SearchBar";

export default function SearchBarSheet() {
  const background = useColors("uiRibbonBackgroundGray");
  return (
    <SafeAreaProvider>
      <View style={{ padding: Space.lg, gap: Space.md, backgroundColor: background }}>
        <SearchBar placeholder="City or ZIP code" />
        <SearchBar size="sm" value="Dallas" />
        <SearchBar autoFocus size="sm" value="" />
        <SearchBar variation="searchModal" placeholder="Search myQuarvel" />
      </View>
    </SafeAreaProvider>
  );
}
