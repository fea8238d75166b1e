export { Carousel, type CarouselProps } from "./Carousel";
export {
  type CarouselHandle,
  type CarouselItemProps,
  type CarouselOptions,
  type CarouselPage,
  MultiItemTypeCarousel,
} from "./MultiItemTypeCarousel";
export {
  PAGE_CONTROL_VARIANTS,
  PageControl,
  type PageControlProps,
  type PageControlVariation,
  PageDot,
  type PageDotProps,
} from "./PageControl";
export { TappingZone, type TappingZoneProps } from "./TappingZone";
