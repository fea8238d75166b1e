/*
 * Draws a device icon on a tinted plate. The plate is hidden from screen readers, so the caller
 * has to name the device in words.
 */
import { BorderRadius, IconSize, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { DevicesIconType } from "./DevicesIconType";

/** The icon of a kind of device on its tinted square. */
export function DeviceIconPlate({ type, size = IconSize._MD }: { type?: string; size?: number }) {
  const { iconContained, iconContainedBackplate: backgroundColor } = useColors();
  // A size of exactly _LG still gets the smaller padding and corners.
  const shape =
    size > IconSize._LG
      ? { padding: Space.md, borderRadius: BorderRadius._16 }
      : { padding: Space.sm, borderRadius: BorderRadius._12 };
  return (
    <View aria-hidden style={[shape, { backgroundColor }]}>
      <DevicesIconType deviceGroup={type} deviceIconColor={iconContained} width={size} height={size} />
    </View>
  );
}
