export { ChoicePressable } from "./ChoicePressable";
export { OptionalButton, type OptionalButtonProps } from "./OptionalButton";
export { PageChoices, useAreChoicesHeld, useHoldChoices, useUnlessHeld } from "./PageChoices";
export { PressableSurface, type PressableSurfaceProps } from "./PressableSurface";
export { chosenState } from "./surface";
