export { drawn } from "./drawn";
export { outlines } from "./outlines";
