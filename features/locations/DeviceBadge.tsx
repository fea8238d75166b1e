import { Text } from "@quarvel/ui/design-system/text";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { initialOf } from "./devices";
import type { DeviceLocation } from "./records";

interface DeviceBadgeProps {
  device: DeviceLocation;
  size: number;
  style?: StyleProp<ViewStyle>;
}

/** A device's initial in a circle; this phone has a colour of its own. */
export function DeviceBadge({ device, size, style }: DeviceBadgeProps) {
  const colors = useColors();
  const [backgroundColor, color] = device.properties.isCurrentDevice
    ? [colors.fixedSurfaceActive, colors.fixedGraysWhite]
    : [colors.uiButtonsPrimaryBg, colors.textInverseHeading];
  const circle = { width: size, height: size, borderRadius: size / 2, backgroundColor };
  return (
    <View aria-hidden style={[circle, { alignItems: "center", justifyContent: "center" }, style]}>
      <Text
        // Else it would count as the first words of the device's page.
        ref={null}
        text={initialOf(device)}
        styleName={size > 60 ? "heading2XlMedium" : "bodyBaseMedium"}
        allowFontScaling={false}
        customStyle={{ color }}
      />
    </View>
  );
}
