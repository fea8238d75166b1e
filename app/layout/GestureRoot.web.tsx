import { View } from "react-native";

/** Browsers tell every element of its gestures: what sheets and sliders use is loaded with them. */
export const GestureRoot = View;
