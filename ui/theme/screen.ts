import { windowSize } from "@quarvel/platform/appearance";
import { isWeb } from "@quarvel/platform/device";
import { Dimensions } from "react-native";

// Measured once: layouts that must follow a turned or resized window read it with a hook. In a browser the app is a
// column in a window, whatever the monitor measures.
export const { width: SCREEN_WIDTH, height: SCREEN_HEIGHT } = isWeb ? windowSize() : Dimensions.get("screen");
