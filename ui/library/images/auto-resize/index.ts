export { AutoResizeImage } from "./AutoResizeImage";
export { readNaturalSize } from "./readNaturalSize";
export { useAutoResizeImageProps } from "./useAutoResizeImageProps";
