export type {
  ActionLists,
  AutoPayCardData,
  BillAction,
  BillCardData,
  BillHistoryCardData,
  BillHistoryConfig,
  BillsNavigationCardData,
  GroupLink,
  HomeBillCardData,
  LinkGroupCardData,
  PriorityLabels,
  ServerLabels,
  SummaryCardData,
} from "./cards";
export {
  type BillBreakdownData,
  type BillChange,
  type BillEntry,
  type BillHistoryAnswer,
  BillHistoryDelta,
  type BillItem,
} from "./history";
export type { AutopayMethod, BillService, CardMessage } from "./service";
