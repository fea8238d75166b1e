export { Arriving } from "./Arriving";
export { startAnimation, useAnimatedValueListener } from "./counting";
export { HorizontalDashedLine, VerticalDashedLine } from "./DashedLines";
export { timing, useScaleFadeAnimation, useTranslateFadeAnimation } from "./fades";
export { useAnimatedNumber } from "./useAnimatedNumber";
