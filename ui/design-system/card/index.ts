export { Card, type CardProps } from "./Card";
export { CardBase, type CardBaseProps, type LayoutStyles } from "./CardBase";
export { CardContainer } from "./CardContainer";
export { CardContent, type CardContentItem, type CardContentProps } from "./CardContent";
export { getCardPressableProps, getPressableStyle } from "./cardPress";
export {
  CardHeight,
  type CardHeightName,
  CardSize,
  type CardSizeName,
  GraphicShape,
  type GraphicShapeName,
  getIconSize,
  getShapeStyle,
} from "./cardSizes";
export { cardSurface } from "./cardSurface";
export { Graphic, type GraphicProps } from "./Graphic";
export { Hairline } from "./Hairline";
export { cardVerticalTileCardContainerMinWidth } from "./layouts";
export { Trailing, TrailingChevronRight, TrailingOpen, type TrailingProps } from "./Trailing";
