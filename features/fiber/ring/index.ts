export { FiberPdpRingPickerCenterContent } from "./FiberPdpRingPickerCenterContent";
export { fiberPdpRingPickerThumbBorderWidth } from "./geometry";
export { fiberPdpRingPickerSliderProgressGradient, paletteToStops } from "./gradient";
export { RingPicker } from "./RingPicker";
export type { RingLook } from "./SliderRing";
export type { RingStation } from "./StationButtons";
export { useEntrance, useLabelAnimationStyle } from "./useLabelAnimationStyle";
