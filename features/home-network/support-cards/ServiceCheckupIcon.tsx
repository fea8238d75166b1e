/*
 * Maps an icon type to a glyph, a colour and sometimes a test ID, and draws it at one size.
 */
import { IconType } from "@quarvel/features/home-network/names";
import { type ColorKey, IconSize } from "@quarvel/ui/design-system/tokens";
import { type IconName, MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { View } from "react-native";

/**
 * The key type allows `undefined` so that a missing `iconType` can be looked up without a check of
 * its own.
 */
const LOOKS = new Map<string | undefined, [IconName, ColorKey, testID?: string]>([
  [IconType.EQUIPMENT, ["Truck", "iconLink"]],
  [IconType.WARNING, ["ExclamationTriangle", "iconWarning"]],
  [IconType.WRENCH, ["Wrench", "iconLink"]],
  [IconType.GLOBE, ["Internet", "iconLink"]],
  [IconType.SUCCESS, ["CheckCircle", "iconSuccess"]],
  [IconType.WIFI, ["Wifi", "iconLink"]],
  [IconType.CALENDAR, ["Calendar1", "iconLink"]],
  [IconType.THUMBSUP, ["ThumbsUp", "iconLink", "thumbsUpIcon"]],
  [IconType.WIRELESS_NETWORK, ["WirelessNetwork", "iconLink"]],
  [IconType.NOWIFI, ["WifiOff", "iconLink", "noWifiIcon"]],
]);

/** An empty view for a type that has no icon. */
export function ServiceCheckupIcon({ iconType }: { iconType?: string }) {
  // Without an entry all three are undefined, and the view around them stays empty.
  const [name, colorKey, testID] = LOOKS.get(iconType) ?? [];
  return (
    <View>
      {name && <MyQuarvelIconByName name={name} size={IconSize._MD} colorKey={colorKey} testID={testID} />}
    </View>
  );
}
