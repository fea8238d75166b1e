/*
 * Computes the test ids of icons once, at module load, by sending each name through one helper, so
 * that components and tests can share the constants instead of repeating strings.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";

/**
 * The second argument is the same for all ids here, so only the name tells them apart and it must
 * be unique in this list.
 */
const idOf = (name: string) => getGeneratedTestID(name, "icon");

/**
 * Each string is the constant's name without its TestID ending. Nothing enforces that: renaming a
 * constant leaves its id as it was, while changing the string changes the id.
 */
export const infoNoFillIconSvgTestID = idOf("infoNoFillIconSvg");
export const infoFillIconSvgTestID = idOf("infoFillIconSvg");
export const personIconTestID = idOf("personIcon");
export const shareIconTestID = idOf("shareIcon");
export const shoppingCartIconTestID = idOf("shoppingCartIcon");
export const smartHomeDeviceTestID = idOf("smartHomeDevice");
export const trendingDownIconTestID = idOf("trendingDownIcon");
export const trendingUpIconTestID = idOf("trendingUpIcon");
export const exclamationIconSvgTestID = idOf("exclamationIconSvg");
export const calendarsIconSvgTestID = idOf("calendarsIconSvg");
export const infoIconSvgTestID = idOf("infoIconSvg");
export const closeIconSvgTestID = idOf("closeIconSvg");
export const scheduleCalendarIconSvgTestID = idOf("scheduleCalendarIconSvg");
export const plusCircleIconTestID = idOf("plusCircleIcon");
export const billDetailsIconTestID = idOf("billDetailsIcon");
export const billingSupportIconTestID = idOf("billingSupportIcon");
export const giftCardIconSvgTestID = idOf("giftCardIconSvg");
export const giftCertificateIconSvgTestID = idOf("giftCertificateIconSvg");
export const billDetailsColorIconSvgTestID = idOf("billDetailsColorIconSvg");
export const exclamationTriangleCircleOrangeSvgTestID = idOf("exclamationTriangleCircleOrangeSvg");
export const mailIconSvgTestID = idOf("mailIconSvg");
