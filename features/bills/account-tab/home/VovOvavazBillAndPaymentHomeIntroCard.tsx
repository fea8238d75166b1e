/*
 * Draws a card which says that billing has a new location, and opens the "More" tab when it is
 * pressed. The texts come from billLabels, which is given the card's own server labels, if there
 * are any.
 */
import type { ServerLabels } from "@quarvel/features/bills/model";
import { billLabels } from "@quarvel/features/bills/wording";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { MyQuarvelIcons, MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";

export default function VovOvavazBillAndPaymentHomeIntroCard(card: { labels?: ServerLabels }) {
  const { HIGH_EMPHASIS, MEDIUM_EMPHASIS, BLUE } = useColors();
  const labels = billLabels(card.labels);
  return (
    <PageCard onPress={() => rootNavigation.navigate("More")} style={styles.row}>
      <MyQuarvelPictograms.Bill size={Spacing["3XL"]} />
      <View style={styles.words}>
        <TextWithStyle
          text={labels.billingHasANewLocationTitle}
          styleName="bodyMedium"
          customStyle={{ color: HIGH_EMPHASIS }}
        />
        <TextWithStyle
          text={labels.billingHasANewLocationMessage}
          styleName="bodySmRegular"
          customStyle={{ color: MEDIUM_EMPHASIS }}
        />
      </View>
      <MyQuarvelIcons.ChevronRight size={Spacing.M} color={BLUE} />
    </PageCard>
  );
}

/**
 * These styles are built once, when the module loads, and hold layout only. Theme colors come from
 * a hook, so they are applied inline in the component. The words take up the free width, which
 * makes long text wrap instead of pushing the chevron out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: Spacing.S },
  words: { flex: 1, gap: Spacing["3XS"] },
});
