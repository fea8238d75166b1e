export { AddOnCardNames, PlansNativeCards } from "./cards";
export {
  AddOnCardFlowTypes,
  AgnosticIntent,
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
export {
  AddOnPageStackScreenName,
  AgnosticPdpScreenName,
  BringYourDeviceStackScreenName,
  BuyANewDeviceStackScreenName,
  MAIN_PAGE,
  NativeUpgradePdpStackScreenName,
  type PlanStepParams,
} from "./screens";
