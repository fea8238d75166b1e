export { initServerDriverUI } from "./initServerDriverUI";
export { type LayoutFunction, registerPreDefinedFunction } from "./layoutFunctions";
