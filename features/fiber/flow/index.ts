export {
  fiberApiService,
  fiberUserSessionInitialValues,
  forgetFiberPurchase,
  selectFiberUserSessionCartId,
  selectFiberUserSessionOriginatorPageUrl,
  selectFiberUserSessionSelectedPlanId,
  selectFiberUserSessionServiceAddressId,
  setFiberUserSessionCartId,
  setFiberUserSessionOriginatorPageUrl,
  setFiberUserSessionSelectedPlanId,
  setFiberUserSessionServiceAddressId,
  useAddItemsMutation,
} from "./state";
