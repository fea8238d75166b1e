export { type PictogramShape, PictogramShapes } from "./PictogramShapes";
export { shapes } from "./shapes";
