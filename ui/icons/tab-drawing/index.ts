export { type TabDrawing, type TabFill, TabShape, tabDrawing } from "./tabDrawing";
