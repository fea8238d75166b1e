/*
 * Turns a Wi-Fi strength into a colour, a label and an icon, and draws the icon of a device that
 * is held off the network. The Wi-Fi parts all look a strength up through `signalOf`, so icon and
 * label cannot disagree about the same value.
 */
import { ConnectedDeviceStatus, WifiStrength } from "@quarvel/features/home-network/names";
import { type ColorKey, IconSize, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { wifiIcon } from "@quarvel/ui/icons/home-network";
import Svg, { Circle, Path } from "react-native-svg";
import type { DeviceLabels } from "./deviceLabels";

/**
 * The opacity of an arc that the signal does not reach.
 */
const DIMMED = 0.2;

/**
 * A weak signal dims both arcs and leaves the dot. Without a signal nothing is dimmed, and the
 * disabled colour alone tells it apart from a strong one.
 */
const SIGNALS = {
  [WifiStrength.STRONG]: { inner: 1, outer: 1, color: "iconSuccess", label: "wifiStrengthStrongIconAltText" },
  [WifiStrength.FAIR]: {
    inner: 1,
    outer: DIMMED,
    color: "iconWarning",
    label: "wifiStrengthModerateIconAltText",
  },
  [WifiStrength.WEAK]: {
    inner: DIMMED,
    outer: DIMMED,
    color: "iconUrgent",
    label: "wifiStrengthLowIconAltText",
  },
  none: { inner: 1, outer: 1, color: "iconNeutralDisabled", label: "wifiStrengthNoneIconAltText" },
} as const satisfies Record<
  string,
  { inner: number; outer: number; color: ColorKey; label: keyof DeviceLabels }
>;

/**
 * Compares with the known values first, so an absent or unknown strength falls to `none` instead
 * of finding no entry.
 */
const signalOf = (strength?: string) =>
  SIGNALS[Object.values(WifiStrength).find((known) => known === strength) ?? "none"];

/**
 * Gives undefined while the labels, or this one among them, are missing.
 */
export const getWifiSpeedLabel = (strength: string | undefined, labels?: DeviceLabels) =>
  labels?.[signalOf(strength).label];

interface WifiIconByStrengthProps {
  strength?: string;
  /** Green, amber or red in place of `fill`. */
  useStandardColors?: boolean;
  /**
   * Has no effect when `useStandardColors` is set.
   */
  fill?: string;
}

/** Dims the arcs that the signal does not reach. */
export function WifiIconByStrength({ strength, useStandardColors, fill = "white" }: WifiIconByStrengthProps) {
  const { inner, outer, color: colorKey } = signalOf(strength);
  // Read even when `fill` is used, because a hook has to run at each render.
  const standardColor = useColors(colorKey);
  const color = useStandardColors ? standardColor : fill;
  const arc = { stroke: color, strokeWidth: 2, strokeLinecap: "square" } as const;
  return (
    <Svg width={18} height={16} viewBox="0 0 18 16" fill="none">
      <Path {...arc} opacity={outer} d="M1.8 5.2a10.6 10.6 0 0 1 14.4 0" />
      <Path {...arc} opacity={inner} d="M5.2 9.1a5.6 5.6 0 0 1 7.6 0" />
      <Circle cx={9} cy={13} r={1.7} fill={color} />
    </Svg>
  );
}

/**
 * `labels` supplies the icon's description in words, and without it there is none.
 */
interface WifiSignalProps {
  wifiStrength?: string;
  labels?: DeviceLabels;
  width?: number;
  height?: number;
}

/** The whole Wi-Fi icon in the signal's colour. */
export function WifiSignal({ wifiStrength, labels, width, height }: WifiSignalProps) {
  return wifiIcon(
    useColors(signalOf(wifiStrength).color),
    width,
    height,
    getWifiSpeedLabel(wifiStrength, labels),
  );
}

/** Of a device that is kept off the network. */
export function DevicesStatusIcon({ status, color }: { status?: ConnectedDeviceStatus; color?: string }) {
  const quiet = useColors("iconNeutralSubtle");
  const look = { size: IconSize._MD, color: color ?? quiet };
  // Any status other than blocked, even an absent one, gets the pause icon.
  return status === ConnectedDeviceStatus.BLOCKED ? (
    <MyQuarvelIcons.Restricted {...look} testID="blockIcon_testID" />
  ) : (
    <MyQuarvelIcons.PauseCircle {...look} />
  );
}
