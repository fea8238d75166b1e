export const MAIN_PAGE = "MainPage";

export const BringYourDeviceStackScreenName = {
  BYOD_STACK_NAVIGATOR: "ByodStackNavigator",
  BYOD_STACK_NAVIGATOR_FS: "ByodStackNavigatorFS",
  BYOD_DEVICE_CATEGORIES: "ByodDeviceCategories",
  BYOD_DEVICE_CATEGORIES_FS: "ByodDeviceCategoriesFS",
  BYOD_VALIDATION: "ByodValidation",
  BYOD_VALIDATION_FS: "ByodValidationFS",
  BYOD_NATIVE_PDP_PAGE: "ByodNativePDP",
  HTML_CONTENT: "htmlContent",
  WIRELESS_PLAN_CONFIGURATION: "WirelessPlanConfiguration",
  WIRELESS_PLAN_PAGE_FS: "BYODWirelessPlanPageFS",
  BARCODE_SCANNER: "BarcodeScanner",
} as const;

export const BuyANewDeviceStackScreenName = {
  BUY_A_NEW_DEVICE: "BuyANewDevice",
  BUY_A_NEW_DEVICE_CATEGORIES: "BuyANewDeviceCategories",
  BUY_A_NEW_DEVICE_CATEGORIES_FS: "BuyNewDeviceCategoriesFS",
  DEVICE_CONFIGURATION: "DeviceConfiguration",
  /** Spelled otherwise than in the other flows: both plan screens can be open at once. */
  WIRELESS_PLAN_CONFIGURATION: "WirelessPLANConfiguration",
  DEVICE_SELECTION: "DeviceSelection",
  DEVICE_DETAILS_INFO: "DeviceDetailsInfo",
  HTML_CONTENT: "htmlContent",
  BUY_NEW_DEVICE_TRADE_IN_FLOW: "BuyNewDeviceTradeInFlow",
} as const;

export const AddOnPageStackScreenName = { ADD_ON_PAGE: "AddOnPage" } as const;

/** The product page that upgrades and new lines share, and where it leads. */
export const AgnosticPdpScreenName = {
  AGNOSTIC_PDP: "AgnosticPdp",
  AGNOSTIC_TRADE_IN_FLOW: "AgnosticTradeInFlow",
  AGNOSTIC_TRADE_IN_FLOW_FS: "AgnosticTradeInFlowFS",
  ADD_ON_PAGE: AddOnPageStackScreenName.ADD_ON_PAGE,
  WIRELESS_ADD_ONS_FS_PAGE: "WirelessAddOnsFSPage",
  WIRELESS_PLAN_CONFIGURATION: BringYourDeviceStackScreenName.WIRELESS_PLAN_CONFIGURATION,
  WIRELESS_PLAN_PAGE_FS: "WirelessPlanPageFS",
  CHOOSE_NEW_DEVICE: "ChooseNewDevice",
} as const;

export const NativeUpgradePdpStackScreenName = {
  DEVICE_UPGRADE: "deviceUpgrade",
  NATIVE_UPGRADE_PDP: "NativeUpgradePdp",
  TRADE_IN_FLOW: "TradeInFlow",
} as const;

/**
 * What a product page hands over to the plan step, which keeps all of it for the add-ons that follow. Product pages
 * add what they know besides.
 */
export interface PlanStepParams {
  /** The cart's line of the device that was just added. */
  losgID?: string;
  planGroupId?: string;
  isByod?: boolean;
  /** The customer has no wireless service yet. */
  isNonWirelessUser?: boolean;
  /** In dollars; 0 for a phone of one's own. */
  monthlyPrice?: number;
  todayPrice?: number;
  productKey?: string;
  deviceDefaultSkuId?: string;
  selectedSku?: string;
  /** From an early-order link. */
  deepLinkPpoParam?: string;
  accountNumber?: string;
  /** The same, as the upgrade names it. */
  ban?: string;
  model?: string;
  manufacturer?: string;
  selectedCapacity?: string;
  /** An address or a path of the site; empty when there is no picture. */
  deviceIcon?: string;
  /** Two product pages hand over the colour, one only its name. */
  selectedColor?: { name?: string } | string;
  [known: string]: unknown;
}

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    WirelessPlanConfiguration: PlanStepParams;
    WirelessPLANConfiguration: PlanStepParams;
    BYODWirelessPlanPageFS: PlanStepParams;
    WirelessPlanPageFS: PlanStepParams;
  }
}
