/*
 * Draws the card that invites the user to make a new group: a devices icon, the label and a plus
 * sign, all inside one pressable surface. It decides nothing itself and leaves the action to
 * `onPress`.
 */
import { PressableSurface } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, getStylesWithColorsHook, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { View } from "react-native";
import { useCardStyles } from "../cardStyles";

export function CreateNewDeviceGroup({ label, onPress }: { label?: string; onPress(): void }) {
  const [shared, styles] = [useCardStyles(), useStyles()];
  return (
    <PressableSurface
      onPress={onPress}
      style={(pressed) => [shared.card, shared.row, styles.card, pressed && shared.pressed]}
    >
      <View style={styles.square}>
        <MyQuarvelIcons.Devices2 size={IconSize._LG} colorKey="uiButtonsPrimaryBg" />
      </View>
      <Text styleName="headingXsMedium" text={label} customStyle={[shared.words, shared.title]} />
      <MyQuarvelIcons.PlusCircleFilled size={IconSize._LG} colorKey="uiButtonsPrimaryBg" />
    </PressableSurface>
  );
}

/**
 * In the horizontal list the card's wrapper is stretched to the height of the tallest group card,
 * and `flexGrow` makes this card fill that wrapper.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  card: { flexGrow: 1 },
  square: { padding: Space.sm, borderRadius: BorderRadius._8, backgroundColor: colors.surfaceUtility },
}));
