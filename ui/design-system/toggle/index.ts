export { Knob, type KnobProps } from "./Knob";
export { Lockup, type LockupProps, useLockup } from "./Lockup";
export { StateLabel, type StateLabelProps, useStateLabel } from "./StateLabel";
export { Toggle, ToggleDefault, ToggleOnBlue, type ToggleProps } from "./Toggle";
export { ToggleBase, type ToggleBaseProps } from "./ToggleBase";
export { Track, type TrackProps } from "./Track";
export { ToggleBaseVariations, ToggleState, type ToggleVariation } from "./toggleVariations";
