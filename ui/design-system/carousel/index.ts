export { Carousel, type CarouselProps } from "./Carousel";
export {
  type CarouselHandle,
  type CarouselItemProps,
  type CarouselOptions,
  MultiItemTypeCarousel,
} from "./MultiItemTypeCarousel";
export {
  PAGE_CONTROL_VARIANTS,
  PageControl,
  type PageControlVariation,
  PageDot,
} from "./PageControl";
export { TappingZone } from "./TappingZone";
