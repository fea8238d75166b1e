/*
 * Draws the services tab's page for when there are no cards: a pictogram, a title and a subtitle,
 * centered. It takes no props and keeps no state.
 */
import { text } from "@quarvel/features/services/texts";
import { IconSize, Opacity } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";

export function ServicesEmptyPage() {
  return (
    <View style={styles.page} testID="ServicesTabEmptyScreen">
      <MyQuarvelPictograms.Devices size={IconSize._4XL} />
      <TextWithStyle
        styleName="headingLgBold"
        text={text("servicesTabEmptyPage.title")}
        customStyle={styles.title}
      />
      <TextWithStyle
        styleName="bodyRegular"
        text={text("servicesTabEmptyPage.subtitle")}
        customStyle={styles.subtitle}
      />
    </View>
  );
}

/**
 * With flexGrow the page fills a taller parent, and minHeight keeps it at 420 where the parent
 * leaves no spare height to center in.
 */
const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    minHeight: 420,
    alignItems: "center",
    justifyContent: "center",
    gap: Spacing.XS,
    margin: Spacing.M,
    padding: Spacing.M,
  },
  title: { textAlign: "center", marginTop: Spacing.XS },
  subtitle: { textAlign: "center", opacity: Opacity._80 },
});
