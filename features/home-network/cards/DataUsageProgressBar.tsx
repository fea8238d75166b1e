/*
 * Draws a usage bar with an optional device name above it, the allowance at its end, and the
 * percentage with its description below. One percent feeds both the bar and the label. An
 * allowance that equals UNLIMITED_DATA exactly is drawn as an icon with a spoken label; other
 * wording is shown as text.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { IconSize, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { UsageIndicator } from "@quarvel/ui/design-system/usage";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import { DataUsageProgressBarTestIds } from "./testIds";
import { text } from "./texts";

/** The allowance of a plan that has none. */
export const UNLIMITED_DATA = "Unlimited";
const UNLIMITED_ICON_SIZE = IconSize._MD;

interface DataUsageProgressBarProps {
  /**
   * Shown as it comes, neither rounded nor clamped here: 42.5 reads "42.5%".
   */
  percent: number;
  /** The allowance. */
  maxText?: string;
  deviceName?: string;
  /** Follows the percentage directly, so it brings its own space. */
  description?: string;
  colors?: readonly string[];
  locations?: readonly number[];
  customProgressBarStyle?: StyleProp<ViewStyle>;
  customTextStyle?: StyleProp<TextStyle>;
  maxFontSizeMultiplier?: number;
  /**
   * False hides the description too, since both stand in the same row.
   */
  showPercentLabel?: boolean;
}

export function DataUsageProgressBar({
  percent,
  maxText,
  deviceName,
  description,
  colors,
  locations,
  customProgressBarStyle,
  customTextStyle,
  maxFontSizeMultiplier,
  showPercentLabel = true,
}: DataUsageProgressBarProps) {
  // The icon takes no text style, so its colour is read out of the flattened customTextStyle;
  // textBody steps in when that sets none.
  const { textBody } = useColors();
  // Spread into each text below, so the caller's style and font limit reach them all.
  const words = { customStyle: customTextStyle, maxFontSizeMultiplier };
  return (
    <View testID={DataUsageProgressBarTestIds.container} style={styles.block}>
      {!!deviceName && <Text {...words} styleName="bodyXsMedium" text={deviceName} />}
      <View style={styles.row}>
        <View style={styles.bar}>
          <UsageIndicator
            variation="gradient"
            value={percent}
            gradientColors={colors}
            locations={locations}
            hasRelativeLocations
            customStyle={customProgressBarStyle}
          />
        </View>
        {maxText === UNLIMITED_DATA ? (
          <View accessible role="img" aria-label={text("homeNetworkCards.unlimited")}>
            <MyQuarvelIcons.Unlimited
              size={UNLIMITED_ICON_SIZE}
              color={StyleSheet.flatten(customTextStyle)?.color ?? textBody}
            />
          </View>
        ) : (
          <Text {...words} styleName="bodyXsMedium" text={maxText} />
        )}
      </View>
      {showPercentLabel && (
        <View style={styles.share}>
          <Text {...words} styleName="bodyXsMedium" text={`${percent}%`} />
          {!!description && <Text {...words} styleName="bodyXsRegular" text={description} />}
        </View>
      )}
    </View>
  );
}

/**
 * The bar takes the width that the allowance leaves, and the share wraps so that a long
 * description can drop below the percentage.
 */
const styles = StyleSheet.create({
  block: { gap: Space._2Xs },
  row: { flexDirection: "row", alignItems: "center", gap: Space.xs },
  bar: { flex: 1 },
  share: { flexDirection: "row", flexWrap: "wrap", alignItems: "baseline" },
});
