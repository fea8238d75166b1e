export { Card, type CardProps } from "./Card";
export { Carousel, type CarouselProps } from "./Carousel";
export {
  CardType,
  CarouselWithPreSetCards,
  cardStyleType,
  carouselWithPreSetCardsTestIds,
} from "./CarouselWithPreSetCards";
export { PageControls, pageControlsTestIds } from "./PageControls";
