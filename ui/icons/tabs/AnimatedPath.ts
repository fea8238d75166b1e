/*
 * Lets Reanimated change a path's props without a React render.
 */
import Animated from "react-native-reanimated";
import { Path } from "react-native-svg";

export const AnimatedPath = Animated.createAnimatedComponent(Path);
