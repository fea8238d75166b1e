export { keepListsDrawing, leaveWheelToPage, stackedRows } from "./lists";
