export { CarouselScrollIndicator, type CarouselScrollIndicatorProps } from "./CarouselScrollIndicator";
export {
  BasicCarouselWithIndicator,
  type BasicCarouselWithIndicatorProps,
  CarouselWithArrows,
  type CarouselWithArrowsProps,
  ScrollIndicatorPositon,
} from "./CarouselWithArrows";
export {
  CollapsibleCarouselWithArrows,
  type CollapsibleCarouselWithArrowsProps,
} from "./CollapsibleCarouselWithArrows";
export {
  getChevronColor,
  HEADER_MIN_HEIGHT,
  NavigationArrows,
  type NavigationArrowsProps,
} from "./NavigationArrows";
