/*
 * Lays a dark frame over the camera's picture and leaves a clear window with round corners. Plain
 * dark boxes cover the area around it, and four small curved shapes fill what the window's
 * rounding leaves open. The whole overlay lets presses through.
 */
import { BorderRadius, Opacity } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { Path, Svg } from "react-native-svg";
import { barcodeTestIds as ids } from "./testIds";

/** Darkens the camera's picture around the window that a code belongs into. */
export const CameraOverlay = () => (
  <View style={styles.overlay}>
    <View testID={ids.overlayTopContainerTestId} style={[styles.third, styles.dark]} />
    <View testID={ids.overlayMiddleContainerTestId} style={[styles.third, styles.middle]}>
      <View testID={ids.overlayMiddleLeftContainerTestId} style={[styles.side, styles.dark]} />
      <View style={styles.place}>
        {CORNERS.map(([place, turn]) => (
          <Svg key={turn} width={RADIUS} height={RADIUS} style={[place, { transform: [{ rotate: turn }] }]}>
            <Path d={OUTSIDE_CURVE} fill="black" fillOpacity={Opacity.L} />
          </Svg>
        ))}
        <View style={styles.window} />
      </View>
      <View testID={ids.overlayMiddleRightContainerTestId} style={[styles.side, styles.dark]} />
    </View>
    <View testID={ids.overlayBottomContainerTestId} style={[styles.third, styles.dark]} />
  </View>
);

/**
 * Shared by the window's border and the corner shapes, which would no longer meet if the two
 * differed.
 */
const RADIUS = BorderRadius.L;

/** What a round corner leaves of a square, at the top left. */
const OUTSIDE_CURVE = `M0 0 H${RADIUS} A${RADIUS} ${RADIUS} 0 0 0 0 ${RADIUS} Z`;

const at = { position: "absolute" } as const;
/**
 * One shape, drawn for the top left, is turned clockwise for each next corner. The turn is also
 * the React key, so it must stay unique.
 */
const CORNERS = [
  [{ ...at, top: 0, left: 0 }, "0deg"],
  [{ ...at, top: 0, right: 0 }, "90deg"],
  [{ ...at, bottom: 0, right: 0 }, "180deg"],
  [{ ...at, bottom: 0, left: 0 }, "270deg"],
] as const;

/**
 * Three equal rows, and 1 : 9 : 1 across the middle one: at 330 by 900 the window is 270 wide and
 * 300 high.
 */
const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, pointerEvents: "none" },
  dark: { backgroundColor: `rgba(0, 0, 0, ${Opacity.L})` },
  third: { flex: 1 },
  middle: { flexDirection: "row" },
  side: { flex: 1 },
  place: { flex: 9 },
  window: { flex: 1, borderWidth: 2, borderColor: "white", borderRadius: RADIUS },
});
