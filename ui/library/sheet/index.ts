export { QuarvelActionSheet, type QuarvelActionSheetProps } from "./QuarvelActionSheet";
export { SheetManager } from "./sheetManager";
export { useSheetPayload } from "./sheetPayload";
