export { ChoicePressable } from "./ChoicePressable";
export { HeldWhileSent, useHoldWhileSent, useIsHeld, useUnlessHeld } from "./HeldWhileSent";
export { OptionalButton, type OptionalButtonProps } from "./OptionalButton";
export { PressableSurface, type PressableSurfaceProps } from "./PressableSurface";
export { chosenState } from "./surface";
