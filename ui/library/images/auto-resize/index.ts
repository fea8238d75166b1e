export { AutoResizeImage, type AutoResizeImageProps } from "./AutoResizeImage";
export { readNaturalSize } from "./readNaturalSize";
export { useAutoResizeImageProps } from "./useAutoResizeImageProps";
