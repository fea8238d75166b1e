/*
 * Draws one fact as a centred card: a pictogram looked up by the fact's `icon` name, then the
 * title and the optional subtitle. It keeps no state, so a page depends on its fact alone.
 */
import type { TrialFact } from "@quarvel/features/trial/names";
import { CardContainer } from "@quarvel/ui/design-system/card";
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictogramByName } from "@quarvel/ui/icons/ds";
import { Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";

/** One reason to try the network. */
export function CarouselItem({ icon, title, subtitle }: TrialFact) {
  return (
    <View style={styles.page}>
      <CardContainer>
        <View style={styles.card}>
          <MyQuarvelPictogramByName name={icon} size={2 * IconSize._5XL} />
          <Words isCentered styleName="headingSmMedium" text={title} />
          <Words isCentered styleName="bodySmRegular" color="textBodySubtle" text={subtitle} />
        </View>
      </CardContainer>
    </View>
  );
}

/**
 * The page's side padding is smaller than the card's own by `Space.sm`, and the two add up before
 * the words begin.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: Space.lg - Space.sm },
  card: { alignItems: "center", gap: Space._2Xs, paddingVertical: Space.xl, paddingHorizontal: Space.lg },
});
