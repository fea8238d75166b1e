/*
 * Draws the head of a page about one line: the subscriber's name, the device and the number on one
 * side, the device's picture on a tinted ground on the other. The texts come ready to show, and
 * nothing is formatted here. The styles use the theme's colours, hence a hook and not a constant.
 */
import { BorderRadius, getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { View } from "react-native";
import { DevicePicture } from "./DevicePicture";
import { HubText } from "./HubText";

export interface LineHeaderData {
  subscriberName?: string;
  deviceName?: string;
  /** As it is shown. */
  subscriberNumber?: string;
  imageUrl?: string;
}

/** Says whose line a page is about. */
export function LineHeader({ subscriberName, deviceName, subscriberNumber, imageUrl }: LineHeaderData) {
  const styles = useStyles();
  return (
    <View style={styles.header}>
      <View style={styles.words}>
        <HubText text={subscriberName} styleName="headingXlBold" accessibilityRole="header" />
        <HubText text={deviceName} styleName="bodySmRegular" colorKey="MEDIUM_EMPHASIS" />
        <HubText text={subscriberNumber} styleName="bodySmRegular" colorKey="MEDIUM_EMPHASIS" />
      </View>
      <View style={styles.tint}>
        <DevicePicture uri={imageUrl} width={72} height={72} />
      </View>
    </View>
  );
}

/**
 * The words take the width that the picture leaves, so a long name wraps instead of pushing the
 * picture out.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  header: {
    flexDirection: "row",
    alignItems: "center",
    gap: Spacing.M,
    paddingHorizontal: Spacing.L,
    paddingVertical: Spacing.M,
  },
  words: { flex: 1, gap: Spacing["3XS"] },
  tint: { padding: Spacing.XS, borderRadius: BorderRadius.L, backgroundColor: colors.UTILITY_BLUE },
}));
