/*
 * Shows the words inside the ring: a heading, the speed, and below it the former price, the price
 * with its recurrence, and a footer. The heading stands still, while speed and price block each
 * have an animated container that plays its entrance again when planIndex changes. The props are
 * texts and a number, so memo can compare them by value and skip a drawing in which none has
 * changed.
 */
import { setTestID } from "@quarvel/core/utils/pure";
import { PriceLockup } from "@quarvel/ui/design-system/price";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Motion, Space } from "@quarvel/ui/design-system/tokens";
import { memo } from "react";
import { View } from "react-native";
import Animated from "react-native-reanimated";
import { useLabelAnimationStyle } from "./useLabelAnimationStyle";

/**
 * Texts arrive ready to be shown. Without a priceLabel, or with an empty one, the price lockup is
 * left out, and billingRecurrenceLabel goes with it, as it is shown nowhere else.
 */
interface RingCenterTexts {
  speedTitleLabel?: string;
  speedLabel?: string;
  /** A former price, struck through. */
  originalPriceLabel?: string;
  priceLabel?: string;
  billingRecurrenceLabel?: string;
  footerPriceLabel?: string;
}

const SPEED_TEST_ID = setTestID("FiberPdpRingPicker", "CenterContent", "SpeedLabel");
const VALUE_TEST_ID = setTestID("FiberPdpRingPicker", "CenterContent", "ValueContainer");

/** The chosen plan in figures. The ring leaves no room for larger ones. */
export const FiberPdpRingPickerCenterContent = memo(function CenterContent({
  planIndex = 0,
  ...texts
}: RingCenterTexts & { planIndex?: number }) {
  const styles = useStyles();
  // planIndex is the trigger, not the texts: a text that changes under the same index is swapped
  // without an entrance. Left out, the index stays 0 and the entrance plays only on mounting.
  const speedStyle = useLabelAnimationStyle(planIndex, Motion.dur200);
  // Both entrances start together, but this one takes longer, so the price settles after the
  // speed.
  const valueStyle = useLabelAnimationStyle(planIndex, Motion.dur500);
  return (
    <View style={styles.center}>
      <Text
        styleName="eyebrowMedium"
        text={texts.speedTitleLabel}
        allowFontScaling={false}
        customStyle={styles.quiet}
      />
      <Animated.View testID={SPEED_TEST_ID} style={[styles.speed, speedStyle]}>
        <Text
          styleName="headingMdBold"
          text={texts.speedLabel}
          allowFontScaling={false}
          customStyle={styles.heading}
        />
      </Animated.View>
      <Animated.View testID={VALUE_TEST_ID} style={[styles.value, valueStyle]}>
        <Text
          styleName="bodyXsRegular"
          text={texts.originalPriceLabel}
          allowFontScaling={false}
          customStyle={[styles.quiet, styles.former]}
        />
        {!!texts.priceLabel && (
          <PriceLockup
            price={texts.priceLabel}
            size="LG"
            suffix
            priceType={texts.billingRecurrenceLabel}
            allowFontScaling={false}
          />
        )}
        <View aria-hidden>
          <Text
            styleName="bodyXsRegular"
            text={texts.footerPriceLabel}
            allowFontScaling={false}
            customStyle={styles.quiet}
          />
        </View>
      </Animated.View>
    </View>
  );
});

const useStyles = getStylesWithColorsHook((colors) => ({
  center: { alignItems: "center" },
  speed: { marginTop: Space._2Xs },
  value: { marginTop: Space.xs, alignItems: "center" },
  heading: { color: colors.textHeading },
  quiet: { color: colors.textBodySubtle, textAlign: "center" },
  former: { textDecorationLine: "line-through" },
}));
