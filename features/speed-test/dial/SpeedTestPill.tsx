/*
 * Draws the way between the internet and the tested device as a row of icons joined by dashed
 * lines, one of which can be lit. Two builders turn a phone's connection into a list of stops, and
 * the component draws whichever list it gets without knowing which test it belongs to. Narrow
 * windows and large text turn the row into a column. Lengths of icons and lines are shared between
 * markup and styles, so the lines stay centred when one of them changes.
 */
import { QUARVELConnectionState } from "@quarvel/features/home-network/names";
import type { PhoneConnection } from "@quarvel/features/speed-test/device";
import { HorizontalDashedLine, VerticalDashedLine } from "@quarvel/features/speed-test/motion";
import { text } from "@quarvel/features/speed-test/texts";
import { useWindowSize } from "@quarvel/platform/appearance";
import { CardContainer } from "@quarvel/ui/design-system/card";
import { Text } from "@quarvel/ui/design-system/text";
import {
  getStylesWithColorsHook,
  IconSize,
  Space,
  useColors,
  useIsTextLarge,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { View } from "react-native";

export interface Stop {
  /**
   * Names the glyph and is also the React key of the stop, so the icons within one path have to
   * differ.
   */
  icon: string;
  label: string;
}

const internet = (): Stop => ({ icon: "Cloud", label: text("speedTest.path.internet") });
const device = ({ deviceName }: PhoneConnection): Stop => ({ icon: "Smartphone", label: deviceName });

/** To the gateway, and on to the phone when that is tested too. */
export const homePath = (phone?: PhoneConnection): Stop[] => [
  internet(),
  { icon: "Gateway", label: text("speedTest.path.gateway") },
  ...(phone ? [device(phone)] : []),
];

const isCellular = ({ state }: PhoneConnection) => state === QUARVELConnectionState.CELLULAR;

export const connectionKind = (phone: PhoneConnection) =>
  text(isCellular(phone) ? "speedTest.path.cellular" : "speedTest.path.wifi");

/**
 * An empty service name gives way to the general word for the connection too, because || passes
 * over empty strings as well as undefined.
 */
export const phonePath = (phone: PhoneConnection): Stop[] => [
  internet(),
  { icon: isCellular(phone) ? "MobileTower" : "Wifi", label: phone.serviceName || connectionKind(phone) },
  device(phone),
];

const DASHES = { dashSize: 6, gapSize: 4 };
/**
 * Used for the line's width and again for its offset in the styles, which must agree.
 */
const LINK_LENGTH = 56;
/** A Wi-Fi's name doesn't break: on narrower screens three names beside each other run together. */
const LEAST_WIDTH_ACROSS = 360;

interface SpeedTestPillProps {
  /**
   * Laid across, a stop takes a third of the width, so a row has room for three.
   */
  path: Stop[];
  /** The stop at which the stretch ends that is being measured. */
  measuredStop?: number;
}

/** The way that the test's data take. */
export function SpeedTestPill({ path, measuredStop }: SpeedTestPillProps) {
  const styles = useStyles();
  const { grays400, surfaceActive } = useColors();
  const isTextLarge = useIsTextLarge();
  // Large text stacks the stops at any width, since the names then need more room than a third of
  // the row.
  const isStacked = useWindowSize().width < LEAST_WIDTH_ACROSS || isTextLarge;
  // The group is a single accessible element, so this one sentence, made from the first and the
  // last stop, stands for its icons and names. An empty path gives empty names instead of failing.
  const spoken = text("speedTest.path.testing", { from: path[0]?.label ?? "", to: path.at(-1)?.label ?? "" });
  return (
    <CardContainer>
      <View
        accessible
        role="group"
        accessibilityLabel={spoken}
        style={[styles.path, !isStacked && styles.across]}
      >
        {path.map(({ icon, label }, index) => {
          // A stop draws the line that leads to it, so measuredStop 1 lights the stretch between
          // the first and second stops. Undefined matches no index, and 0 lights nothing because
          // the first stop has no line.
          const line = {
            color: index === measuredStop ? surfaceActive : grays400,
            customStrokeSizes: DASHES,
          };
          return (
            <View key={icon} style={isStacked ? undefined : styles.column}>
              {index > 0 && (
                <View style={isStacked ? styles.linkAbove : styles.linkBefore}>
                  {isStacked ? (
                    <VerticalDashedLine width={2} height={Space.md} {...line} />
                  ) : (
                    <HorizontalDashedLine width={LINK_LENGTH} height={2} {...line} />
                  )}
                </View>
              )}
              <View style={[styles.stop, isStacked && styles.stopInLine]}>
                <MyQuarvelIconByName name={icon} size={IconSize._MD} colorKey="iconNeutral" />
                <Text
                  styleName="bodyXsRegular"
                  text={label}
                  customStyle={[styles.label, !isStacked && styles.centred]}
                />
              </View>
            </View>
          );
        })}
      </View>
    </CardContainer>
  );
}

/**
 * Across, a column's left edge lies midway between two icon centres. Shifting the 56 wide line
 * left by 28 centres it on that edge. Half an icon less 1 brings the middle of the line, which is
 * 2 thick, level with the icons' centres; stacked, the same sum is used sideways.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  path: { padding: Space.md },
  across: { flexDirection: "row", justifyContent: "center" },
  column: { width: "33.3%" },
  stop: { alignItems: "center", gap: Space._2Xs },
  stopInLine: { flexDirection: "row", gap: Space.sm },
  linkBefore: { position: "absolute", left: -LINK_LENGTH / 2, top: IconSize._MD / 2 - 1 },
  linkAbove: { marginLeft: IconSize._MD / 2 - 1 },
  label: { flexShrink: 1, color: colors.textBodySubtle },
  centred: { textAlign: "center" },
}));
