export { CardBoundary } from "./CardBoundary";
export { CardCode } from "./CardCode";
