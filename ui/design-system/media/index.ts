export { HeroCarouselVideoItem, type HeroCarouselVideoItemProps } from "./HeroCarouselVideoItem";
export { getImageUriFromSource, isSvg } from "./imageSource";
export { RemoteDrawing, type RemoteDrawingProps } from "./RemoteDrawing";
export { RemoteImage, type RemoteImageProps } from "./RemoteImage";
export { VideoPlaybackMode, type VideoPlaybackModeName, type VideoUrls } from "./useVideoLogic";
export { Video, type VideoProps } from "./Video";
export { wholeAddress } from "./wholeAddress";
