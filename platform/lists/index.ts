export { keepListsDrawing } from "./lists";
