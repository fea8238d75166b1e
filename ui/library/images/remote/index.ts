export { AvatarImage, type AvatarImageProps, avatarImageMainViewTestId } from "./AvatarImage";
export {
  svgCases,
  svgCasesDark,
  svgCharges,
  svgChargesDark,
  svgScreenProtectors,
  svgScreenProtectorsDark,
} from "./accessoryPictures";
export { ImageOrSvg, type ImageOrSvgProps } from "./ImageOrSvg";
export { ImageSupportFallback, type ImageSupportFallbackProps } from "./ImageSupportFallback";
export { SvgNotFoundIcon, type SvgNotFoundIconProps, svgNotFoundXML } from "./SvgNotFoundIcon";
export {
  SvgUriSupportFallback,
  SvgUriSupportFallbackMemoized,
  type SvgUriSupportFallbackProps,
} from "./SvgUriSupportFallback";
