export { BgAnimation } from "./BgAnimation";
export { BAR_HEIGHT_BOTTOM, BarPosition } from "./bars";
export { QuarvelVideo, type QuarvelVideoProps } from "./QuarvelVideo";
export { useHomeAnimationEffect } from "./useHomeAnimationEffect";
