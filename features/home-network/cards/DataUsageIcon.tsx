/*
 * Chooses the picture for a usage card. The group icon wins over any type, a lone device is left
 * to DevicesIconType, and with neither there is nothing to draw.
 */
import { IconSize, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { DevicesIconType } from "./DevicesIconType";

const DEVICE_ICON_SIZE_32 = IconSize._LG;

/** A group or a device, on the dark ground of the usage cards. */
export function DataUsageIcon({ isDeviceGroup, type }: { isDeviceGroup?: boolean; type?: string }) {
  const color = useColors("iconInverseNeutral");
  if (isDeviceGroup) return <MyQuarvelIcons.PhonePlans size={DEVICE_ICON_SIZE_32} color={color} />;
  // Without this, a missing type would be drawn as "other".
  if (!type) return null;
  return (
    <DevicesIconType
      deviceGroup={type}
      deviceIconColor={color}
      width={DEVICE_ICON_SIZE_32}
      height={DEVICE_ICON_SIZE_32}
    />
  );
}
