export { Card, type CardProps } from "./Card";
export { Carousel, type CarouselProps } from "./Carousel";
export {
  CardType,
  CarouselWithPreSetCards,
  type CarouselWithPreSetCardsProps,
  cardStyleType,
  carouselWithPreSetCardsTestIds,
} from "./CarouselWithPreSetCards";
export { PageControls, type PageControlsProps, pageControlsTestIds } from "./PageControls";
