import { Dimensions } from "react-native";

// Measured once: layouts that must follow a turned or resized window read it with a hook.
export const { width: WINDOW_WIDTH, height: WINDOW_HEIGHT } = Dimensions.get("window");
export const { width: SCREEN_WIDTH, height: SCREEN_HEIGHT } = Dimensions.get("screen");
