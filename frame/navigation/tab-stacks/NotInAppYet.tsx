/*
 * A page with a picture, a heading, a line of advice and a button that leads to the website. The
 * `tab` prop picks the web address, while the header's title comes from the current route's name,
 * so the two are looked up independently.
 */
import { RibbonAppHeader, useRibbonHeight } from "@quarvel/frame/navigation/headers/ribbon";
import { LinkType } from "@quarvel/frame/navigation/links";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { useRoute } from "@react-navigation/native";
import { ScrollView, StyleSheet, View } from "react-native";
import type { TabStackName } from "./tabStack";
import { tabTitle } from "./tabTitle";
import { text } from "./texts";

/**
 * Used for a tab that has no entry in `WEB_PAGES`: with `tab` "shop" the button opens
 * "/acctmgmt/overview".
 */
const ACCOUNT = "/acctmgmt/overview";
/** Where the website does the same work. */
const WEB_PAGES: Partial<Record<TabStackName, string>> = {
  chat: "/support",
};

/** Stands in a tab whose feature this build does not have. */
export function NotInAppYet({ tab }: { tab: TabStackName }) {
  const colors = useColors();
  const openWebsite = () =>
    urlNavigationHandler.handleNavigate({ type: LinkType.URL, url: WEB_PAGES[tab] ?? ACCOUNT });

  // The header comes after the scroll view so that it is drawn on top, and "box-none" lets touches
  // beside its children through to the content. `useRibbonHeight` and `useRoute` are hooks called
  // inside the markup, so no early return may be put before it.
  return (
    <View style={[styles.screen, { backgroundColor: colors.uiRibbonBackgroundGray }]}>
      <ScrollView contentContainerStyle={[styles.page, { paddingTop: useRibbonHeight() + Space.md }]}>
        <MyQuarvelPictograms.CompassCircle size={96} />
        <Text
          styleName="headingLgBold"
          text={text("notInAppYet.title")}
          accessibilityRole="header"
          customStyle={[styles.text, styles.title, { color: colors.textHeading }]}
        />
        <Text
          styleName="bodyBaseRegular"
          text={text("notInAppYet.advice")}
          customStyle={[styles.text, { color: colors.textBody }]}
        />
        <Button label={text("notInAppYet.openWebsite")} onPress={openWebsite} style={styles.button} />
      </ScrollView>
      <View pointerEvents="box-none" style={styles.header}>
        <RibbonAppHeader title={tabTitle(useRoute().name)} headerLeftShown={false} />
      </View>
    </View>
  );
}

/**
 * The header is out of the flow and takes up no room, which is why the page adds the ribbon's
 * height to its top padding; that `paddingTop` wins over `padding` on its side. `flexGrow` centres
 * short content and still lets long content scroll.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  header: { position: "absolute", top: 0, left: 0, right: 0 },
  page: { flexGrow: 1, alignItems: "center", justifyContent: "center", padding: Space.xl },
  text: { textAlign: "center" },
  title: { marginTop: Space.md, marginBottom: Space.xs },
  button: { alignSelf: "stretch", marginTop: Space.lg },
});
