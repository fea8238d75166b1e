export { AddOnCardNames, PlansNativeCards } from "./cards";
export {
  AddOnCardFlowTypes,
  AgnosticIntent,
  CART_BYOD_CONFLICT_CLEAR_CART_STATUS,
  DEEP_LINK_PPO,
  DEEP_LINK_PPO_AAL,
  DeviceSaleStatus,
  FlagCodes,
  FlowType,
  FulfillmentSelection,
  type NextStep,
  NO_THANKS_OPTION,
  NumberPortInSelectionEnum,
  PaymentOptionType,
  PortInOfferDiscountType,
  ScreenName,
  SelectedInstallment,
  SelectedTrevant,
} from "./choices";
export { planStep } from "./planStep";
export {
  AddOnPageStackScreenName,
  AgnosticPdpScreenName,
  BringYourDeviceStackScreenName,
  BuyANewDeviceStackScreenName,
  MAIN_PAGE,
  NativeUpgradePdpStackScreenName,
  type PlanStepParams,
} from "./screens";
