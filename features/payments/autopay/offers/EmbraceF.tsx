/*
 * Draws a decorative picture of fixed height from two filled paths, the second translucent over
 * the first, each with its own horizontal gradient.
 */
import { useId } from "react";
import Svg, { Defs, LinearGradient, Path, Stop } from "react-native-svg";

const HEIGHT = 125;

/** Two waves that rise from left to right, as wide as their place. */
export function EmbraceF() {
  // The prefix keeps the gradients of two instances apart. Characters such as colons are dropped
  // because the id also stands inside url(#...): ":r1:" becomes "r1".
  const id = useId().replace(/\W/g, "");
  return (
    <Svg
      testID="embraceF_testID"
      width="100%"
      height={HEIGHT}
      viewBox={`0 0 390 ${HEIGHT}`}
      preserveAspectRatio="none"
    >
      <Defs>
        <LinearGradient id={`${id}front`} x1="0" y1="0" x2="1" y2="0">
          <Stop offset="0" stopColor="#009FDB" />
          <Stop offset="1" stopColor="#00C9FF" />
        </LinearGradient>
        <LinearGradient id={`${id}veil`} x1="0" y1="0" x2="1" y2="0">
          <Stop offset="0" stopColor="#0079B1" />
          <Stop offset="0.5" stopColor="#009FDB" />
          <Stop offset="1" stopColor="#00C9FF" />
        </LinearGradient>
      </Defs>
      <Path d="M0 104C130 112 230 34 390 36V125H0Z" fill={`url(#${id}front)`} />
      <Path d="M0 76C110 40 260 96 390 0V125H0Z" fill={`url(#${id}veil)`} opacity={0.6} />
    </Svg>
  );
}
