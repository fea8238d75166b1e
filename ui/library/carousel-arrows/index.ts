export { CarouselScrollIndicator } from "./CarouselScrollIndicator";
export {
  BasicCarouselWithIndicator,
  CarouselWithArrows,
  type CarouselWithArrowsProps,
  ScrollIndicatorPositon,
} from "./CarouselWithArrows";
export { CollapsibleCarouselWithArrows } from "./CollapsibleCarouselWithArrows";
export {
  getChevronColor,
  HEADER_MIN_HEIGHT,
  NavigationArrows,
} from "./NavigationArrows";
