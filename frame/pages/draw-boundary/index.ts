export { DrawBoundary } from "./DrawBoundary";
