export { DrawBoundary, type DrawBoundaryProps } from "./DrawBoundary";
