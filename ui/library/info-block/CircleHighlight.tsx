/*
 * Nests three centred round views and puts the children into the innermost. The half-clear grounds
 * lie over one another, so the inner circles darken what is beneath them.
 */
import { BorderRadius, Opacity } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";

type CircleHighlightProps = { children?: ReactNode; containerStyle?: StyleProp<ViewStyle> };

/** Three soft circles that draw the eye to the button in their middle. */
export function CircleHighlight({ children, containerStyle }: CircleHighlightProps) {
  return (
    <View testID="circleHighlight" accessible={false} style={[styles.circle, styles.outer, containerStyle]}>
      <View style={[styles.circle, styles.middle]}>
        <View style={[styles.circle, styles.inner]}>{children}</View>
      </View>
    </View>
  );
}

/**
 * The sides 99, 79 and 59 differ by 20, which leaves a ring of 10 around each inner circle.
 */
const side = (length: number) => ({ width: length, height: length });

/**
 * The outer circle is absolute and takes no room in the layout; containerStyle comes after it and
 * can place it.
 */
const styles = StyleSheet.create({
  circle: { alignItems: "center", justifyContent: "center", borderRadius: BorderRadius["5XL"] },
  outer: { position: "absolute", backgroundColor: `rgba(255, 255, 255, ${Opacity.XS})`, ...side(99) },
  middle: { backgroundColor: `rgba(0, 0, 0, ${Opacity.S})`, ...side(79) },
  inner: { backgroundColor: `rgba(0, 0, 0, ${Opacity.S})`, ...side(59) },
});
