export { HeroCarouselVideoItem } from "./HeroCarouselVideoItem";
export { getImageUriFromSource, isSvg } from "./imageSource";
export { RemoteDrawing } from "./RemoteDrawing";
export { RemoteImage, type RemoteImageProps } from "./RemoteImage";
export { useIsInSight } from "./useIsInSight";
export { VideoPlaybackMode, type VideoPlaybackModeName, type VideoUrls } from "./useVideoLogic";
export { Video } from "./Video";
export { wholeAddress } from "./wholeAddress";
