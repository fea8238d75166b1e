/*
 * Draws a person in the middle of two stacked circles: a full track and, over it, an arc that
 * grows with `progress`. The whole icon is hidden from screen readers.
 */
import { IconSize, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { StyleSheet, View } from "react-native";
import Svg, { Circle } from "react-native-svg";
import { searchConversationUiTestIds } from "./testIds";

const SIZE = 28;
/**
 * The radius of 13 and half the stroke, 1, reach 14, so the ring touches the edge of the 28 wide
 * box without being cut.
 */
const RING = { cx: 14, cy: 14, r: 13, strokeWidth: 2, fill: "none" };
const RING_LENGTH = 2 * Math.PI * RING.r;
/**
 * Read from right to left, the steps mirror the circle and then turn it, so the arc starts at the
 * top and runs anticlockwise.
 */
const FROM_THE_TOP_TO_THE_LEFT = "rotate(90 14 14) scale(-1 1) translate(-28 0)";

/** How much of the ring stays undrawn. */
function getStrokeOffset(progress = 0): number {
  // Progress is held between 0 and 1. At 0.25, three quarters of the ring, about 61.3 of 81.7,
  // stay undrawn.
  return RING_LENGTH * (1 - Math.min(Math.max(progress, 0), 1));
}

/** A person in a ring, which closes as the wait for an agent ends. */
export function AgentIcon({ progress, iconColor }: { progress?: number; iconColor?: string }) {
  const colors = useColors();
  return (
    <View aria-hidden style={styles.icon}>
      <Svg
        testID={searchConversationUiTestIds.agentStatusProgressSvg}
        width={SIZE}
        height={SIZE}
        style={StyleSheet.absoluteFill}
      >
        <Circle {...RING} stroke={colors.uiGenericStrokeOpaque} />
        <Circle
          {...RING}
          testID={searchConversationUiTestIds.agentStatusProgress}
          stroke={colors.fixedBrandBlue}
          strokeLinecap="round"
          strokeDasharray={RING_LENGTH}
          strokeDashoffset={getStrokeOffset(progress)}
          transform={FROM_THE_TOP_TO_THE_LEFT}
        />
      </Svg>
      <MyQuarvelIcons.Person size={IconSize._SM} color={iconColor ?? colors.iconActive} />
    </View>
  );
}

const styles = StyleSheet.create({
  icon: { width: SIZE, height: SIZE, alignItems: "center", justifyContent: "center" },
});
