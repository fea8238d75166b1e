export { reportingPageLoads } from "./handleNavigationOnStateChange";
export { labelReader, useServerLabels } from "./labels";
export { PaymentDayPicker } from "./page/PaymentDayPicker";
