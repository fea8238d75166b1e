export { BgAnimation } from "./BgAnimation";
export { BAR_HEIGHT_BOTTOM, BarPosition } from "./bars";
export { QuarvelVideo } from "./QuarvelVideo";
export { useHomeAnimationEffect } from "./useHomeAnimationEffect";
