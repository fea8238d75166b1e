export {
  type AddFlow,
  type AddFlowRequest,
  addFlow,
  beginAddFlow,
  individualId,
  provideIndividualId,
} from "./addFlow";
export { handleGeneralErrorToast } from "./handleGeneralErrorToast";
export type { SelectPaymentMethodParams } from "./names";
export { openAddPaymentMethod } from "./openAddPaymentMethod";
