import { LinkType } from "@quarvel/frame/navigation/links";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { ScrollView, StyleSheet } from "react-native";
import { text } from "./texts";

const WEBSITE_HOME = "/acctmgmt/overview";

const openWebsite = () => urlNavigationHandler.handleNavigate({ type: LinkType.URL, url: WEBSITE_HOME });

/** Stands in a tab whose feature this build does not have: the carrier's website does the same work. */
export function NotInAppYet() {
  const colors = useColors();
  return (
    <ScrollView
      style={{ backgroundColor: colors.uiRibbonBackgroundGray }}
      contentContainerStyle={styles.page}
    >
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
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: "center", justifyContent: "center", padding: Space.xl },
  text: { textAlign: "center" },
  title: { marginTop: Space.md, marginBottom: Space.xs },
  button: { alignSelf: "stretch", marginTop: Space.lg },
});
