export { CardBoundary, type CardBoundaryProps } from "./CardBoundary";
