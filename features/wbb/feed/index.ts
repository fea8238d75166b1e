export { getAddressLocation, getDeliveryAddress, getServiceAddress } from "./addresses";
export type { WbbBillingSummary, WbbCartAnswer, WbbOrderItem } from "./cartAnswer";
export {
  getBoostersNumber,
  getGatewayItem,
  getItemsCart,
  getPackagePrice,
  isBoostersOfferExist,
} from "./cartEntries";
export {
  type GeneratePinAnswer,
  GeneratePinAppStatusMsg,
  type RegisterIdentityAnswer,
  type SearchIdentityAnswer,
  type ValidatePinAnswer,
  ValidatePinAppStatusMsg,
} from "./identity";
export {
  getItemsToAddDto,
  getItemsToAddDtoV3,
  type ItemsToAdd,
  type ItemsToAddV3,
  isItemsToAdd,
  validate,
} from "./itemsToAdd";
export type { WbbAgreement, WbbLegals, WebLinkAndText } from "./legals";
export { type Offer, offerOf } from "./offer";
export {
  boosterOf,
  coverageOf,
  getCoverageProductOfferingTotalPrice,
  getGatewayPrice,
  getWbbItemPayment,
  getWbbPayment,
  getWbbPriceText,
  offeringsOf,
  useWbbPrice,
} from "./prices";
export {
  beginWbbPurchase,
  getRoutesWbb,
  idmApi,
  MultipleVersionAPIs,
  otpApi,
  selectBoosterChoice,
  selectCustomerId,
  selectDeliveryLines,
  selectEmail,
  selectIndividualId,
  selectIsBoosterSelected,
  selectOrderItems,
  selectWbbBillingSummary,
  selectWbbCart,
  setCustomerId,
  setDeliveryLines,
  setIndividualId,
  setIsBoosterSelected,
  setVeloraBuyflowSessionSelectedPlanId,
  setWbbBillingSummary,
  setWbbCart,
  setWbbEmail,
  useGeneratePinMutation,
  useGetWbbFeedMutation,
  useRegisterIdentityMutation,
  useSearchIdentityMutation,
  useValidatePinMutation,
  veloraBuyflowSessionInitialState,
  veloraBuyflowSessionReducer,
  veloraBuyflowSessionSlice,
  wbbApi,
} from "./state";
export {
  useCachedWbbAnalytics,
  useCachedWbbFeed,
  useTolerantWbbFeed,
  useWbbFeed,
} from "./useWbbFeed";
export type {
  BoosterLabels,
  PriceValue,
  ProductCard,
  ProductOffering,
  UpNextLabels,
  WbbAnalytics,
  WbbFeed,
  WbbFeedRequest,
  WbbLabels,
  WbbOffer,
  WbbPageAnalytics,
  WbbPriceEntry,
} from "./wbbFeed";
