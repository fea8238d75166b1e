/*
 * Lays out tips in one card under a centred title, each as an icon beside a title and subtitle.
 * With no tips, the title is left out too.
 */
import type { TipsCardData } from "@quarvel/features/trial/names";
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { useFontScale } from "@quarvel/platform/appearance";
import { IconSize, MAX_FONT_SIZE_MULTIPLIER, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";
import { tryQuarvelTipsCardTestIds as testIds } from "../testIds";

/** How to make the most of the trial. */
export function TryQuarvelTipsCardV2({ title, items = [] }: TipsCardData) {
  // Lets the icon's box grow with the text up to the same cap: at a font scale of 1.2 it is 1.2
  // times Space.lg, unless the cap is lower. The icon is centred in that box, which keeps it level
  // with the top of the words and not with the middle of a long tip.
  const minHeight = Space.lg * Math.min(useFontScale(), MAX_FONT_SIZE_MULTIPLIER);
  if (items.length === 0) return null;
  // The title is the row's key, so titles must differ.
  return (
    <View style={styles.tips}>
      <Words testID={testIds.title} isTitle isCentered styleName="headingLgBold" text={title} />
      <PageCard testID={testIds.container} style={styles.card}>
        {items.map((item) => (
          <View key={item.title} style={styles.row}>
            <View style={{ minHeight, justifyContent: "center" }}>
              <MyQuarvelIconByName name={item.icon} size={IconSize._MD} colorKey="textHeading" />
            </View>
            <View style={styles.words}>
              <Words styleName="subtitleMedium" text={item.title} />
              <Words styleName="bodySmRegular" color="textBodySubtle" text={item.subtitle} />
            </View>
          </View>
        ))}
      </PageCard>
    </View>
  );
}

const styles = StyleSheet.create({
  tips: { gap: Space.sm, paddingVertical: Space.sm },
  card: { gap: Space.md },
  row: { flexDirection: "row", gap: Space.sm },
  words: { flex: 1, gap: Space._3Xs },
});
