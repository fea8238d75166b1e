export { getImageUriFromSource, isSvg } from "./imageSource";
export { RemoteImage, type RemoteImageProps } from "./RemoteImage";
