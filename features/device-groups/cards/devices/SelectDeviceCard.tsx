/*
 * Draws one device as a card that can be picked from a list. The card holds no selection itself:
 * `isSelected` comes down from the parent, and a press on the card or on its box goes back up
 * through the same `onDeviceSelect`. A selected card changes its border and backplate, and a
 * suspended one fades.
 */
import type { GroupDevice } from "@quarvel/features/device-groups/names";
import { spokenName } from "@quarvel/features/home-network/household";
import { ConnectedDeviceStatus } from "@quarvel/features/home-network/names";
import { CheckBox } from "@quarvel/ui/design-system/check-box";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Opacity } from "@quarvel/ui/design-system/tokens";
import { memo } from "react";
import { Pressable, View } from "react-native";
import { useCardStyles } from "../cardStyles";
import { DeviceImage, DeviceMarks, type DeviceProps } from "./deviceParts";

interface SelectDeviceCardProps extends DeviceProps {
  isSelected: boolean;
  disabled?: boolean;
  /**
   * Reports a press, not a new state: the call is the same for a selected and an unselected
   * device, so the receiver works out the toggle.
   */
  onDeviceSelect(device: GroupDevice): void;
}

/**
 * `memo` compares props by identity, so a parent that makes a new `onDeviceSelect` on each render
 * makes every card render again.
 */
export const SelectDeviceCard = memo(function SelectDeviceCard(props: SelectDeviceCardProps) {
  const { device, labels, isSelected, disabled, onDeviceSelect } = props;
  const [shared, styles] = [useCardStyles(), useStyles()];

  return (
    // The whole card takes touches; its box serves screen readers and keyboards.
    <Pressable
      accessible={false}
      tabIndex={-1}
      disabled={disabled}
      onPress={() => onDeviceSelect(device)}
      style={({ pressed }) => [
        shared.card,
        shared.row,
        isSelected && styles.selected,
        pressed && shared.pressed,
        device.status === ConnectedDeviceStatus.SUSPENDED && styles.suspended,
      ]}
    >
      <DeviceImage device={device} />
      <View style={shared.words}>
        <Text styleName="headingXsMedium" text={device.name} numberOfLines={2} customStyle={shared.title} />
        <DeviceMarks device={device} labels={labels} />
      </View>
      <CheckBox
        variant="square"
        selected={isSelected}
        disabled={disabled}
        accessibilityLabel={spokenName(device)}
        onPress={() => onDeviceSelect(device)}
      />
    </Pressable>
  );
});

/**
 * `suspended` only dims the card; whether it takes presses depends on `disabled` alone.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  selected: { borderColor: colors.uiBorderActive, backgroundColor: colors.uiListBackplateActive },
  suspended: { opacity: Opacity._40 },
}));
