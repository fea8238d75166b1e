export { Knob } from "./Knob";
export { Lockup, useLockup } from "./Lockup";
export { StateLabel, useStateLabel } from "./StateLabel";
export { Toggle, ToggleDefault, ToggleOnBlue, type ToggleProps } from "./Toggle";
export { ToggleBase, type ToggleBaseProps } from "./ToggleBase";
export { Track } from "./Track";
export { ToggleBaseVariations, ToggleState, type ToggleVariation } from "./toggleVariations";
