/*
 * Draws one device as a radio button: the dot in the colour of its curve, an icon, the name and
 * the amount used. It keeps no selection itself; the parent says whether it is on and is told of a
 * press. Colours and text size come from hooks, so the row follows the theme and the reader's
 * settings.
 */
import { fileSizeText } from "@quarvel/core/utils/pure";
import { DevicesIconType } from "@quarvel/features/home-network/cards";
import { ChoicePressable } from "@quarvel/ui/design-system/press";
import { useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { BorderRadius, getStylesWithColorsHook, Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { CurveDot } from "./CurveDot";
import type { DeviceWeek } from "./usage";

interface InternetUsageDeviceRowProps {
  /**
   * The colour is added by the parent, which gives the same one to the line in the chart.
   */
  device: DeviceWeek & { color: string };
  isSelected: boolean;
  onPress: () => void;
}

export function InternetUsageDeviceRow({ device, isSelected, onPress }: InternetUsageDeviceRowProps) {
  const styles = useStyles();
  const { HIGH_EMPHASIS } = useColors();
  // Large text puts the amount under the name, because side by side the two would squeeze each
  // other.
  const isTextLarge = useIsTextLarge();
  return (
    <ChoicePressable
      kind="radio"
      isOn={isSelected}
      onPress={onPress}
      style={[styles.row, isSelected && styles.selected]}
    >
      <CurveDot color={device.color} />
      <DevicesIconType
        deviceGroup={device.type}
        deviceIconColor={HIGH_EMPHASIS}
        width={Spacing.L}
        height={Spacing.L}
      />
      <View style={[styles.words, !isTextLarge && styles.sideBySide]}>
        <TextWithStyle styleName="bodyMedium" customStyle={styles.name} text={device.name} />
        <TextWithStyle
          styleName="bodySmRegular"
          customStyle={styles.amount}
          text={fileSizeText(device.bytes)}
        />
      </View>
    </ChoicePressable>
  );
}

/**
 * The border is there in both states, transparent until the row is selected; adding it on
 * selection would move the content by its width. The name may shrink beside the amount, and
 * minHeight rather than a height lets the row grow with its text.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: Spacing.S,
    minHeight: Spacing["3XL"],
    padding: Spacing.XS,
    borderRadius: BorderRadius.M,
    borderWidth: 1,
    borderColor: colors.ALWAYS_TRANSPARENT,
  },
  selected: { backgroundColor: colors.UTILITY_BLUE, borderColor: colors.BLUE },
  words: { flex: 1 },
  sideBySide: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: Spacing.XS,
  },
  name: { flexShrink: 1, color: colors.HIGH_EMPHASIS },
  amount: { color: colors.MEDIUM_EMPHASIS },
}));
