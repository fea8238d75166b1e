/*
 * Gives browsers an animated path whose fill reaches the DOM element, by way of a subclass with
 * its own setNativeProps.
 */
import Animated from "react-native-reanimated";
import { Path } from "react-native-svg";

type BrowserPath = {
  elementRef: { current: SVGPathElement | null };
  setNativeProps(change: { style?: { fill?: unknown } }): void;
};

const drawOnce = (Path.prototype as unknown as BrowserPath).setNativeProps;

/** In browsers react-native-svg passes over an animated fill, which comes as text there. */
class PathWithFill extends Path {}

// Set on the subclass alone, so other paths keep the method of Path.
(PathWithFill.prototype as unknown as BrowserPath).setNativeProps = function (change) {
  drawOnce.call(this, change);
  const fill = change.style?.fill;
  // Before mounting and after unmounting there is no element, and the fill is skipped.
  if (typeof fill === "string") this.elementRef.current?.setAttribute("fill", fill);
};

export const AnimatedPath = Animated.createAnimatedComponent(PathWithFill);
