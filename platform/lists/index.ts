export { keepListsDrawing, stackedRows } from "./lists";
