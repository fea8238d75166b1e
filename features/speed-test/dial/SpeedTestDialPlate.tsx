/*
 * Draws the dial at rest: the whole ring in blue, with a round button in its middle that calls
 * onGo. The ring shares its path and size with the gauge, so the picture keeps its shape and place
 * when the measuring dial takes over. It is laid out absolutely behind the button and hidden from
 * screen readers, which leaves the button as the one thing they find.
 */
import { text } from "@quarvel/features/speed-test/texts";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, getStylesWithColorsHook, Opacity, useColors } from "@quarvel/ui/design-system/tokens";
import { Pressable, StyleSheet, View, type ViewProps } from "react-native";
import Animated, { type AnimatedProps } from "react-native-reanimated";
import Svg, { Path } from "react-native-svg";
import { DIAL_SIZE, RING } from "./Gauge";

/**
 * Leaves a gap inside the ring: its radius of 124 less half the stroke of 16 makes an inner width
 * of 232, so 14 points stay free on each side.
 */
const DISC_SIZE = 204;

interface SpeedTestDialPlateProps {
  onGo: () => void;
  /**
   * Goes to the animated view around the word alone, so the caller can move or fade it while the
   * disc stays still.
   */
  labelStyle: AnimatedProps<ViewProps>["style"];
}

/** The dial before a test: its middle is the Go button. */
export function SpeedTestDialPlate({ onGo, labelStyle }: SpeedTestDialPlateProps) {
  const styles = useStyles();
  return (
    <View style={styles.plate}>
      <View aria-hidden style={StyleSheet.absoluteFill}>
        <Svg width={DIAL_SIZE} height={DIAL_SIZE}>
          <Path {...RING} stroke={useColors("fixedBrandBlue")} />
        </Svg>
      </View>
      <Pressable
        role="button"
        onPress={onGo}
        style={({ pressed }) => [styles.disc, pressed && styles.pressed]}
      >
        <Animated.View style={labelStyle}>
          <Text
            styleName="numbers4XlMedium"
            maxFontSizeMultiplier={1}
            text={text("speedTest.go")}
            customStyle={styles.go}
          />
        </Animated.View>
      </Pressable>
    </View>
  );
}

/**
 * The pressed disc shrinks from 204 to about 196 points by a transform, which does not disturb the
 * layout around it.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  plate: {
    width: DIAL_SIZE,
    height: DIAL_SIZE,
    alignSelf: "center",
    alignItems: "center",
    justifyContent: "center",
  },
  // The brand's lighter blue would not carry white letters.
  disc: {
    width: DISC_SIZE,
    height: DISC_SIZE,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: BorderRadius.full,
    backgroundColor: colors.fixedSurfaceActive,
  },
  pressed: { opacity: Opacity._80, transform: [{ scale: 0.96 }] },
  go: { color: colors.fixedTextInverseHeading },
}));
