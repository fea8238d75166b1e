/*
 * Draws a secondary button with an icon and a label for calling, texting or getting directions;
 * what a press does is up to the caller.
 */
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { IconSize, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { DirectionsIconSvg, MyQuarvelIcons, SmartphoneIconSvg } from "@quarvel/ui/icons/ds";
import { text } from "../texts";

/**
 * These keys are also the allowed actions and the ends of the text keys, so a new action needs a
 * text as well.
 */
const ICONS = { call: SmartphoneIconSvg, text: MyQuarvelIcons.Message2, directions: DirectionsIconSvg };

interface DeviceActionButtonProps {
  action: keyof typeof ICONS;
  onPress(): void;
}

export function DeviceActionButton({ action, onPress }: DeviceActionButtonProps) {
  const color = useColors("uiButtonsPrimaryBg");
  const Icon = ICONS[action];
  const label = text(`locations.actions.${action}`);
  // The label is given twice: as the button's own property and as the visible text beside the
  // icon.
  return (
    <Button variant="secondary" label={label} onPress={onPress}>
      <Icon size={IconSize._SM} color={color} />
      <Text styleName="bodyBaseMedium" text={label} customStyle={{ color, marginLeft: Space.sm / 2 }} />
    </Button>
  );
}
