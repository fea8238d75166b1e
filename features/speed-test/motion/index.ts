export { startAnimation, useAnimatedValueListener } from "./counting";
export { HorizontalDashedLine, VerticalDashedLine } from "./DashedLines";
export { useScaleFadeAnimation, useTranslateFadeAnimation } from "./fades";
export { useAnimatedNumber } from "./useAnimatedNumber";
