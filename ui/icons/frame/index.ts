export { getIconByName } from "@quarvel/ui/icons/picture";
export {
  DEVICE_HEIGHT,
  MISSING_IMAGE,
  PICTOGRAM_ACCENT_COLOR,
  SCREEN_HEIGHT,
  SCREEN_WIDTH,
} from "./constants";
export { getWidthAndHeight } from "./getWidthAndHeight";
export { KeyedSvgText } from "./KeyedSvgText";
export { type ServiceIconProps, serviceIcon } from "./serviceIcon";
export { glyphIcon, svgIcon, type ThemeGlyphRules } from "./svgIcon";
export {
  billDetailsColorIconSvgTestID,
  billDetailsIconTestID,
  billingSupportIconTestID,
  calendarsIconSvgTestID,
  closeIconSvgTestID,
  exclamationIconSvgTestID,
  exclamationTriangleCircleOrangeSvgTestID,
  giftCardIconSvgTestID,
  giftCertificateIconSvgTestID,
  infoFillIconSvgTestID,
  infoIconSvgTestID,
  infoNoFillIconSvgTestID,
  mailIconSvgTestID,
  personIconTestID,
  plusCircleIconTestID,
  scheduleCalendarIconSvgTestID,
  shareIconTestID,
  shoppingCartIconTestID,
  smartHomeDeviceTestID,
  trendingDownIconTestID,
  trendingUpIconTestID,
} from "./testIds";
