/*
 * Draws a pressable line or two about a reward with an icon at the end, and hands presses to its
 * owner. Without a header it draws nothing, so the owner may render it before the texts are there.
 */
import { Opacity, Space, useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import { Pressable, StyleSheet, View } from "react-native";
import { rewardBannerTestIds as ids } from "../testIds";
import { SpecialOfferIconWithDefaultFallback } from "./SpecialOfferIcon";

interface RewardBannerProps {
  eyebrow?: string;
  header?: string;
  onPress: () => void;
}

/** What the customer gets for ordering now, beside the price. */
export function RewardBanner({ eyebrow, header, onPress }: RewardBannerProps) {
  // The hook stands before the early return because React needs the same hooks in each render,
  // with or without a header.
  const isTextLarge = useIsTextLarge();
  if (!header) return null;
  // The words share two lines: with an eyebrow each text gets one, without it the header may take
  // both. They align to the right until the text is large.
  return (
    <Pressable
      testID={ids.bannerTestId}
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.banner, pressed && styles.pressed]}
    >
      <View style={[styles.words, !isTextLarge && styles.atRight]}>
        <Words
          styleName="bodySmRegular"
          color="textBodySubtle"
          numberOfLines={1}
          text={eyebrow}
          testID={ids.eyebrowTestId}
        />
        <Words
          styleName="bodySmMedium"
          color="textLink"
          numberOfLines={eyebrow ? 1 : 2}
          text={header}
          testID={ids.headerTestId}
        />
      </View>
      <SpecialOfferIconWithDefaultFallback />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  banner: { flexShrink: 1, flexDirection: "row", alignItems: "center", gap: Space.xs, minHeight: 44 },
  pressed: { opacity: Opacity._80 },
  words: { flexShrink: 1 },
  atRight: { alignItems: "flex-end" },
});
