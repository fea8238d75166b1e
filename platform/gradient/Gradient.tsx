/*
 * Draws a gradient with the native view, after making the colours and locations fit what that view
 * takes.
 */
import { LinearGradient } from "expo-linear-gradient";
import type { ComponentProps, ReactElement } from "react";
import type { GradientProps } from "./types";

type NativeProps = ComponentProps<typeof LinearGradient>;

/**
 * A single colour is doubled, ["red"] becoming ["red", "red"], and an empty list gives a
 * transparent area. Locations are dropped in both cases, since they would not match the filled-up
 * list.
 */
export function Gradient({ colors, locations, ...others }: GradientProps): ReactElement {
  // The native view needs two colours.
  const [first = "transparent", second = first, ...rest] = colors;
  return (
    <LinearGradient
      {...others}
      colors={[first, second, ...rest]}
      locations={colors.length > 1 ? (locations as NativeProps["locations"]) : undefined}
    />
  );
}
