export {
  customColorExclamationFillCircle,
  ExclamationIconSvg,
  exclamationCircleClear,
  exclamationClearIcon,
} from "./exclamationPictures";
export { InfoBanner, infoBannerAddressTextTestId } from "./InfoBanner";
