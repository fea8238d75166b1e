export { BlankCardImage } from "./BlankCardImage";
export { BlankTwoRowImage } from "./BlankTwoRowImage";
export { BlankTwoRowSideImage } from "./BlankTwoRowSideImage";
export { GrayArea } from "./GrayArea";
