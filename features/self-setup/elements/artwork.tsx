/*
 * Builds the moving pictures of the flow as Lottie documents in code, out of circles, lines and
 * strokes in palette colours, and wraps them in small components. One set is built for each
 * palette when the module loads, and useAnimations picks between them by dark mode at render. A
 * still SVG warning sign stands beside them.
 */
import {
  AppLottiePlayer,
  circle,
  fill,
  group,
  line,
  lottieDocument,
  stroke,
  trim,
} from "@quarvel/ui/design-system/animation";
import { DarkColor, LightColor, type Palette, Space, useIsDarkMode } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import Svg, { Circle, Path } from "react-native-svg";
import { CSIImageStyle } from "../document/vocabulary";
import { text } from "../texts";
import { useElementSet } from "./elementSets";
import { csiCardIds } from "./testIds";

/**
 * Both the width and the height of the bubble and scan pictures, through the `square` style.
 */
export const BUBBLE_WIDTH = 160;
/**
 * The length of each document except the loader, which has 80 frames.
 */
const FRAMES = 120;

/** A ring that spreads from the middle and fades, beginning at a frame. */
const ripple = (color: string, start: number) =>
  group([circle(47), fill(color)], {
    scale: [
      [start, 40],
      [start + 80, 100],
    ],
    opacity: [
      [start, 0],
      [start + 10, 30],
      [start + 80, 0],
    ],
  });

/**
 * A ripple lasts 80 frames, so these end at 80, 100 and 120. The last one fades out just as the
 * document ends; a later start would be cut off while still visible.
 */
const ripples = (color: string) => [0, 20, 40].map((start) => ripple(color, start));

/**
 * Takes a palette as an argument and calls no hook, because it runs at module level, outside a
 * component.
 */
function animations({ surfaceActive, iconSuccess, iconWarning, surfaceNeutral, grays300 }: Palette) {
  // In `bad` the second mark runs only from 5.4 to 5.5; the width of the stroke turns it into the
  // dot of an exclamation mark.
  const mark = (...points: [number, number][]) => group([line(...points), stroke(surfaceNeutral, 2.2)]);
  const disc = (color: string) => group([circle(24), fill(color)]);
  const halo = (color: string) => group([circle(32), fill(color)], { opacity: 14 });
  // The list runs from front to back, as layers do in Lottie: the marks come before the disc,
  // which would otherwise cover them, and the wider halo and ripple come last.
  const result = (name: string, color: string, marks: object[]) =>
    lottieDocument(name, FRAMES, [...marks, disc(color), halo(color), ripple(color, 0)]);
  // Shared by both strokes of the loader, the moving one listed before the grey one beneath it.
  // One end of the moving stroke travels in frames 0 to 60 and the other in 20 to 80, so the piece
  // grows, crosses the track and has shrunk to nothing when the loop starts over.
  const track = line([-23, 0], [23, 0]);
  return {
    bubble: lottieDocument("bubble", FRAMES, ripples(surfaceActive)),
    scanning: lottieDocument("scanning", FRAMES, [
      group([circle(12), fill(surfaceActive)]),
      ...ripples(surfaceActive),
    ]),
    good: result("good", iconSuccess, [mark([-5, 0.5], [-1.5, 4], [5, -3.5])]),
    bad: result("bad", iconWarning, [mark([0, -5.5], [0, 1.5]), mark([0, 5.4], [0, 5.5])]),
    loader: lottieDocument("loader", 80, [
      group([
        track,
        trim(
          [
            [20, 0],
            [80, 100],
          ],
          [
            [0, 0],
            [60, 100],
          ],
        ),
        stroke(surfaceActive, 0.7),
      ]),
      group([track, stroke(grays300, 0.7)]),
    ]),
  };
}

const LIGHT = animations(LightColor);
const DARK = animations(DarkColor);
/**
 * Returns one of two constants, so a player gets the same source object on each render until the
 * mode changes.
 */
const useAnimations = () => (useIsDarkMode() ? DARK : LIGHT);

export function CSILoader() {
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={text("selfSetup.loading")}
      style={styles.loader}
    >
      <AppLottiePlayer
        source={useAnimations().loader}
        autoPlay
        loop
        resizeMode="cover"
        style={styles.strip}
      />
    </View>
  );
}

export const Bubble = () => (
  <AppLottiePlayer source={useAnimations().bubble} autoPlay loop style={styles.square} />
);

export function CSIPlacementStatusImage({ style }: { style?: string }) {
  const { loopsPlacement } = useElementSet();
  const { scanning, good, bad } = useAnimations();
  const isScanning = style === CSIImageStyle.PLACEMENT_SCAN_IN_PROGRESS;
  // Whatever is neither a running scan nor a good location, a missing style included, leads to the
  // warning picture.
  const result = style === CSIImageStyle.PLACEMENT_SCAN_GOOD_LOCATION ? good : bad;
  // A running scan loops until its style changes. A result loops only if the element set asks for
  // it, and otherwise plays once.
  return (
    <AppLottiePlayer
      source={isScanning ? scanning : result}
      autoPlay
      loop={isScanning || loopsPlacement}
      style={styles.square}
      testID={csiCardIds.statusImage}
    />
  );
}

export function ExclamationTriangleInOrangeCircleSVG() {
  return (
    <Svg width={100} height={100} viewBox="0 0 100 100" style={styles.middle}>
      <Circle cx={50} cy={50} r={50} fill="#FF8500" opacity={0.1} />
      <Path
        d="M50 27 73 67H27Z M50 43v11 M50 60.500v.1"
        fill="none"
        stroke="#EA712F"
        strokeWidth={3.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}

const styles = StyleSheet.create({
  loader: {
    width: 350,
    maxWidth: "100%",
    alignSelf: "center",
    alignItems: "center",
    marginVertical: Space.xs,
  },
  strip: { width: 280, height: 10 },
  square: { width: BUBBLE_WIDTH, height: BUBBLE_WIDTH, alignSelf: "center" },
  middle: { alignSelf: "center" },
});
