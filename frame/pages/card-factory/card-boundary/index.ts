export { CardBoundary, type CardBoundaryProps } from "./CardBoundary";
export { CardCode } from "./CardCode";
