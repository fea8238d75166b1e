/*
 * Shows a picture with a title on it, and a press anywhere on the card follows the link to the
 * plans. The picture's proportions are unknown until it has loaded, so the card starts at its
 * least height and then takes the shape of the image.
 */
import type { SeePlanCardData } from "@quarvel/features/trial/names";
import { wholeAddress } from "@quarvel/ui/design-system/media";
import { useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { readNaturalSize } from "@quarvel/ui/library/images/auto-resize";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { BorderRadius, Spacing, useColors } from "@quarvel/ui/theme";
import { useState } from "react";
import { ImageBackground, StyleSheet } from "react-native";
import { openLink } from "../openLink";
import { tryQuarvelSeePlanCardTestIds as testIds } from "../testIds";

/** A picture that leads to the plans. */
export default function TryQuarvelSeePlanCard({ title, image, cta }: SeePlanCardData) {
  // Width divided by height, undefined before loading. An image of 800 by 400 gives 2, so a card
  // 360 wide becomes 180 high. A height of 0 is skipped, which avoids a division by zero.
  const [aspectRatio, setAspectRatio] = useState<number>();
  const { ALWAYS_GRAY_900: color } = useColors();
  // Large text drops both the fixed proportions and the title's 60% width, so that the card can
  // grow with its words.
  const isTextLarge = useIsTextLarge();
  const source = { uri: wholeAddress(image) };
  return (
    <Touchable accessibilityRole="button" onPress={() => openLink(cta)} style={styles.card}>
      <ImageBackground
        testID={testIds.container}
        source={source}
        onLoad={(event) =>
          readNaturalSize(event, source, ({ width, height }) => height && setAspectRatio(width / height))
        }
        style={[styles.picture, !isTextLarge && { aspectRatio }]}
      >
        <TextWithStyle
          testID={testIds.title}
          styleName="headingBold"
          text={title}
          customStyle={[{ color }, !isTextLarge && styles.title]}
        />
      </ImageBackground>
    </Touchable>
  );
}

/**
 * Hiding the overflow clips the picture to the card's rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: Spacing.L,
    marginVertical: Spacing.XS,
    borderRadius: BorderRadius.L,
    overflow: "hidden",
  },
  picture: { width: "100%", minHeight: 120, justifyContent: "center", padding: Spacing.L },
  title: { width: "60%" },
});
