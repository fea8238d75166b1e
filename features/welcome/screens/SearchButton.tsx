import { LinkType } from "@quarvel/frame/navigation/links";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { text } from "../texts";
import { newWelcomeTestIds } from "./testIds";

const SEARCH_PAGE = "/support/search";

const openSearch = () => urlNavigationHandler.handleNavigate({ type: LinkType.URL, url: SEARCH_PAGE });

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

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
});
