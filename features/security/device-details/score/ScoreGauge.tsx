/*
 * Draws a ring that fills clockwise from the top, with the score as a number in the middle.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import Svg, { Circle } from "react-native-svg";
import { text } from "../texts";

const STROKE = 9;
/**
 * A stroke is centred on its circle, so half of it is taken off to stay inside the 100 by 100 view
 * box: 50 - 4.5 = 45.5.
 */
const RADIUS = 50 - STROKE / 2;
/**
 * About 285.9, so a score of 75 gives a dash of about 214.4. The gap is a full turn long, which
 * keeps a second dash from showing.
 */
const AROUND = 2 * Math.PI * RADIUS;

interface ScoreGaugeProps {
  score: number;
  size?: number;
  /** For a blue ground. */
  isInverse?: boolean;
}

/** The score as a part of a full ring. */
export function ScoreGauge({ score, size = 100, isInverse = false }: ScoreGaugeProps) {
  const [track, bar, color] = useColors(
    ...(isInverse
      ? (["graysWhite20", "fixedGraysWhite", "fixedGraysWhite"] as const)
      : (["grays300", "surfaceActive", "textHeading"] as const)),
  );
  const ring = { cx: 50, cy: 50, r: RADIUS, fill: "none", strokeWidth: STROKE };
  // At 0 the bar is left out, as round caps would still paint a dot. Above 100 the bar stays full,
  // while the number is shown as it came.
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={text("phoneProtection.score", { score })}
      style={[styles.gauge, { width: size, height: size }]}
    >
      <Svg width={size} height={size} viewBox="0 0 100 100" style={StyleSheet.absoluteFill}>
        <Circle {...ring} stroke={track} />
        {score > 0 && (
          <Circle
            {...ring}
            stroke={bar}
            strokeLinecap="round"
            strokeDasharray={[(AROUND * Math.min(score, 100)) / 100, AROUND]}
            transform="rotate(-90 50 50)"
          />
        )}
      </Svg>
      <Text
        styleName="numbersXlMedium"
        text={String(score)}
        maxFontSizeMultiplier={1.2}
        customStyle={{ color }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ gauge: { alignItems: "center", justifyContent: "center" } });
