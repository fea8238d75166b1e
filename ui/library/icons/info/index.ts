export { CalendarStatusIconType, CalendarWithStatusIcon } from "./CalendarWithStatusIcon";
export { calendar, calendarIcon, redXCircleIcon } from "./calendarIcons";
export { checkSlipSvgBankAccount, cvv3DigitsSvg, cvv4DigitsSvg } from "./infoDocuments";
export { InfoImageType } from "./infoImageType";
export { checkSlipBankAccount, checkSlipRouting, cvv3Digits, cvv4Digits } from "./infoPictures";
