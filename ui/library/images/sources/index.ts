export { isOwnAddress } from "./isOwnAddress";
export { useLoadable } from "./MayLoadContext";
export { OwnPictures } from "./OwnPictures";
