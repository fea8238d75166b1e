export { ChoicePressable } from "./ChoicePressable";
export { OptionalButton, type OptionalButtonProps } from "./OptionalButton";
export { PressableSurface, type PressableSurfaceProps } from "./PressableSurface";
export { chosenState } from "./surface";
