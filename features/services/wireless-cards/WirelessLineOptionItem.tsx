/*
 * Draws one choice in the sheet for adding a line: an icon, a label and a chevron, pressable as a
 * whole. It decides nothing itself and hands the press to its caller.
 */
import { PressableSurface } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderWidth,
  getStylesWithColorsHook,
  IconSize,
  Opacity,
  Space,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { View } from "react-native";
import { getLineOptionItemTestId, wirelessLineOptionItemTestIds as ids } from "./testIds";
import { ServiceLanderIconType } from "./wirelessDevice";

interface WirelessLineOptionItemProps {
  label: string;
  icon: string;
  onPress: () => void;
}

export function WirelessLineOptionItem({ label, icon, onPress }: WirelessLineOptionItemProps) {
  const styles = useStyles();
  // Only the cart type gets the shopping cart; any other value falls to the second icon. A new
  // type of option would therefore need its own case here.
  const Icon = icon === ServiceLanderIconType.CART ? MyQuarvelIcons.ShoppingCart : MyQuarvelIcons.CallPull;
  return (
    <PressableSurface
      testID={ids.container}
      onPress={onPress}
      style={(pressed) => [styles.row, pressed && styles.pressed]}
    >
      <View testID={getLineOptionItemTestId(icon)}>
        <Icon size={IconSize._MD} colorKey="iconNeutral" />
      </View>
      <Text styleName="bodyBaseMedium" text={label} testID={ids.label} customStyle={styles.label} />
      <MyQuarvelIcons.ChevronRight size={IconSize._MD} colorKey="iconLink" />
    </PressableSurface>
  );
}

/**
 * A hook, since the border and the label take their colours from the current palette, so it must
 * be called during render. The label's flex of 1 takes the free width and pushes the chevron to
 * the end of the row.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: Space.md,
    marginHorizontal: Space.lg,
    paddingVertical: Space.lg,
    borderTopWidth: BorderWidth.md,
    borderColor: colors.uiGenericStrokeOpaque,
  },
  pressed: { opacity: Opacity._80 },
  label: { flex: 1, color: colors.textHeading },
}));
