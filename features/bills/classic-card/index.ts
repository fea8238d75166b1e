export { BillAndPayActionList } from "./BillAndPayActionList";
export { PaymentArrangementStatusCard, useBillStatus } from "./BillAndPaymentStatusMessage";
export { InnerServices } from "./InnerServices";
export { type BillLinks, useBillLinks } from "./useBillLinks";
export { useSharedCardData } from "./useSharedCardData";
