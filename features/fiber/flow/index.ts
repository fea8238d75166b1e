export type { FiberOfferAnswer } from "./fiberOffer";
export { leaveFiberFor, leaveForPlansOnSite } from "./leaveFiber";
export {
  fiberApiService,
  fiberUserSessionInitialValues,
  putFiberPurchaseIntoCart,
  selectFiberUserSessionCartId,
  selectFiberUserSessionOriginatorPageUrl,
  selectFiberUserSessionSelectedPlanId,
  selectFiberUserSessionServiceAddressId,
  selectFormerFiberCartId,
  selectWantedFiberExtras,
  setFiberExtraWanted,
  setFiberUserSessionCartId,
  setFiberUserSessionOriginatorPageUrl,
  setFiberUserSessionSelectedPlanId,
  setFiberUserSessionServiceAddressId,
  useAddItemsMutation,
} from "./state";
export { useFiberPageFsSkeletonVerticalMargin } from "./useFiberPageFsSkeletonVerticalMargin";
export { useHeaderTitle } from "./useHeaderTitle";
