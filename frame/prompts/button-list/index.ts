export { ButtonListActionSheet } from "./ButtonListActionSheet";
export { buttonListActionSheetModule } from "./buttonListActionSheetModule";
export { buttonListSheet } from "./buttonListSheet";
