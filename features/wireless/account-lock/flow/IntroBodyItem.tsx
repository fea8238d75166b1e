/*
 * Draws one item of the introduction: an icon on the left, and on the right a heading with its
 * paragraphs, each with optional bullets. Missing texts or bullets become empty lists, so an item
 * may be a heading alone.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { SvgUriSupportFallback } from "@quarvel/ui/library/images/remote";
import { StyleSheet, View } from "react-native";
import type { IntroItem, IntroText } from "../lock";
import { wirelessAccountLockTestIds as testIds } from "./testIds";

/**
 * Sizes both the image and the box around it, so the words start at the same place whatever the
 * image draws.
 */
const ICON_SIDE = 32;

export function IntroBodyItem({ title, iconUrl, texts = [] }: IntroItem) {
  const color = useColors("textHeading");
  return (
    <View testID={testIds.WalIntroItem} style={styles.item}>
      <View style={styles.icon}>
        <SvgUriSupportFallback uri={iconUrl} width={ICON_SIDE} height={ICON_SIDE} />
      </View>
      <View style={styles.words}>
        <Text accessibilityRole="header" styleName="headingXsMedium" text={title} customStyle={{ color }} />
        {texts.map((entry) => (
          <IntroBodyText key={entry.body} {...entry} />
        ))}
      </View>
    </View>
  );
}

/**
 * Empty bullets are dropped before the rows are made, so a list of "a", "" and "b" gives two rows.
 * A bullet's own text is its key, so it must not repeat within a paragraph. The dot is hidden from
 * screen readers.
 */
const IntroBodyText = ({ body, bulletPoints = [] }: IntroText) => (
  <>
    <Text styleName="bodySmRegular" text={body} />
    {bulletPoints.filter(Boolean).map((point) => (
      <View key={point} style={styles.point}>
        <Text aria-hidden styleName="bodySmRegular" text="•" />
        <Text styleName="bodySmRegular" text={point} customStyle={styles.words} />
      </View>
    ))}
  </>
);

const styles = StyleSheet.create({
  item: { flexDirection: "row", gap: Space.md },
  icon: { width: ICON_SIDE, height: ICON_SIDE },
  words: { flex: 1, gap: Space._3Xs },
  point: { flexDirection: "row", gap: Space.xs },
});
