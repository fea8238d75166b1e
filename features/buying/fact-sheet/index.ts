export { ServiceFactSheetFSHeader } from "./header/ServiceFactSheetFSHeader";
export { changePpuUrls, getBillCodes, selectSfsAddress, selectSfsUrls } from "./request/sfsUrls";
export { type SfsUrlsAnswer, type SfsUrlsRequest, useGetSfsUrlsMutation } from "./request/state";
export { ServiceFactSheetCard, type ServiceFactSheetCardProps } from "./ServiceFactSheetCard";
export { ServiceFactSheetCardFs } from "./ServiceFactSheetCardFs";
export type { ServiceFactSheetState } from "./ServiceFactSheetContext";
export { ServiceFactSheetError } from "./ServiceFactSheetError";
export { getPpuModalAccordionItems, type PpuModalLabels } from "./sheet/getPpuModalAccordionItems";
export { PpuModal, PpuModalV2 } from "./sheet/PpuModal";
export type {
  FactSheetErrorLabels,
  ServiceFactSheetAnalytics,
  ServiceFactSheetHeaderProps,
  ServiceFactSheetLabels,
} from "./types";
