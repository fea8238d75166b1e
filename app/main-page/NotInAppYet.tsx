/*
 * Fills a tab with a title, a short text and a button that opens the carrier's website through the
 * app's own link handler. The import of the texts takes no name from that file: it is there for
 * what the file does on loading, and must stay although nothing here refers to it.
 */
import { translate } from "@quarvel/core/i18n";
import { LinkType } from "@quarvel/frame/navigation/links";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import "./texts";

/**
 * Only a path: finding the host for it is left to urlNavigationHandler.
 */
const WEBSITE_HOME = "/acctmgmt/overview";

/** Stands in a tab whose feature this build does not have: the carrier's website does the same work. */
export function NotInAppYet() {
  const colors = useColors();
  // The words are translated during the render and not when the module loads, so they are in the
  // language that holds at that time.
  return (
    <View style={[styles.page, { backgroundColor: colors.uiRibbonBackgroundGray }]}>
      <Text styleName="headingLgBold" text={translate("mainPage.notHereTitle")} accessibilityRole="header" />
      <Text styleName="bodyBaseRegular" text={translate("mainPage.notHereText")} customStyle={styles.text} />
      <Button
        label={translate("mainPage.openWebsite")}
        onPress={() => urlNavigationHandler.handleNavigate({ type: LinkType.URL, url: WEBSITE_HOME })}
      />
    </View>
  );
}

/**
 * The gap lies between all three parts and the text's margin adds to it, so the button stands
 * Space.xs + Space.md below the text, but the text only Space.xs below the title.
 */
const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: "center", padding: Space.lg, gap: Space.xs },
  text: { marginBottom: Space.md },
});
