export { AvatarImage, avatarImageMainViewTestId } from "./AvatarImage";
export {
  svgCases,
  svgCasesDark,
  svgCharges,
  svgChargesDark,
  svgScreenProtectors,
  svgScreenProtectorsDark,
} from "./accessoryPictures";
export { ImageOrSvg } from "./ImageOrSvg";
export { ImageSupportFallback, type ImageSupportFallbackProps } from "./ImageSupportFallback";
export { SvgNotFoundIcon, svgNotFoundXML } from "./SvgNotFoundIcon";
export {
  SvgUriSupportFallback,
  SvgUriSupportFallbackMemoized,
  type SvgUriSupportFallbackProps,
} from "./SvgUriSupportFallback";
