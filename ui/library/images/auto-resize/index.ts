export { AutoResizeImage, type AutoResizeImageProps } from "./AutoResizeImage";
export { useAutoResizeImageProps } from "./useAutoResizeImageProps";
