export { ChoicePressable, type ChoicePressableProps } from "./ChoicePressable";
export { PressableSurface, type PressableSurfaceProps } from "./PressableSurface";
