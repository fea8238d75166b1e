export { ButtonListActionSheet } from "./ButtonListActionSheet";
export { buttonListActionSheetModule } from "./buttonListActionSheetModule";
export { type ButtonListLinkClicks, type ButtonListPayload, buttonListSheet } from "./buttonListSheet";
