/*
 * Makes small icons from the design-system registry, most of them through Mark, which wraps a
 * registry icon chosen by name in a View that holds the style, test id and accessibility props.
 * The camel-case exports are plain functions that take positional arguments and return an element,
 * while GuestWifiPlusIcon and EditIcon take props.
 */
import { IconSize } from "@quarvel/ui/design-system/tokens";
import { type IconName, MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import type { ReactElement } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";

interface MarkProps {
  name: IconName;
  color?: string;
  width?: number;
  height?: number;
  /** Without it screen readers pass the icon by. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/**
 * Height follows width, so a width of 18 alone gives 18 by 18. The defaults also apply to an
 * explicit undefined, which lets the helpers below pass on arguments they did not receive.
 */
function Mark({ name, color, width = IconSize._MD, height = width, label, ...frame }: MarkProps) {
  // An empty label counts as none and hides the icon.
  const spoken = label
    ? ({ accessible: true, role: "img", "aria-label": label } as const)
    : { "aria-hidden": true };
  return (
    <View {...frame} {...spoken}>
      <MyQuarvelIconByName
        name={name}
        {...(color ? { color } : { colorKey: "iconNeutral" })}
        width={width}
        height={height}
      />
    </View>
  );
}

export const wifiIcon = (color: string, width?: number, height?: number, label?: string): ReactElement => (
  <Mark name="Wifi" testID="wifiIcon_testID" {...{ color, width, height, label }} />
);

export const wiredIcon = (color: string, width?: number, height?: number, label?: string): ReactElement => (
  <Mark name="Ethernet" testID="wifiIcon_testID" {...{ color, width, height, label }} />
);

/**
 * The label comes second here, before the sizes, while wifiIcon takes it last.
 */
export const wifiExtenderIcon = (
  color: string,
  label?: string,
  width?: number,
  height?: number,
): ReactElement => <Mark name="Extender" {...{ color, width, height, label }} />;

export const checkCircleFilledIcon = (
  color?: string,
  width: number = IconSize._SM,
  height?: number,
): ReactElement => <Mark name="CheckCircleFilled" testID="checkFilledCircle" {...{ color, width, height }} />;

export const socialShareIcon = (color?: string, style?: StyleProp<ViewStyle>): ReactElement => (
  <Mark name="Share" testID="social_share_testID" {...{ color, style }} />
);

export const GuestWifiPlusIcon = ({ style }: Pick<MarkProps, "style">) => (
  <View aria-hidden style={style} testID="plusIcon_testID">
    <MyQuarvelIconByName name="PlusCircleFilled" colorKey="iconLink" size={18} />
  </View>
);

export const EditIcon = (props: Pick<MarkProps, "width" | "height" | "color">) => (
  <Mark name="Pencil" {...props} />
);

/**
 * An undefined priority draws the outlined star.
 */
export const getStarIcon = (isPriority: boolean | undefined, color: string): ReactElement => (
  <Mark name={isPriority ? "StarFilled" : "Star"} color={color} />
);
