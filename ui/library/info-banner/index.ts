export {
  customColorExclamationFillCircle,
  ExclamationIconSvg,
  type ExclamationIconSvgProps,
  exclamationCircleClear,
  exclamationClearIcon,
} from "./exclamationPictures";
export { InfoBanner, type InfoBannerProps, infoBannerAddressTextTestId } from "./InfoBanner";
