import { createIdsMap, getGeneratedTestID } from "@quarvel/core/utils/pure";
import {
  AgnosticPdpScreenName,
  BringYourDeviceStackScreenName,
  BuyANewDeviceStackScreenName,
  ScreenName,
} from "@quarvel/features/buying/names";

/** Each generation's card answers to this name; the flags choose which one is registered. */
export const NUMBER_PORT_IN_CARD = "NUMBER_PORT_IN_CARD";

/** The sheets of the two options, and the rows that open them. */
export const NumberPortInModals = {
  NEW_NUMBER: "PortInNewNumberModal",
  KEEP: "PortInKeepMyNumberModal",
} as const;

export type NumberModalId = (typeof NumberPortInModals)[keyof typeof NumberPortInModals];

export const NUMBER_PORT_IN_LONG_LEGAL_ACTION_SHEET = "NumberPortInLongLegalActionSheet";

/** The page that a route shows, by the name under which its purchase is kept. */
export const routeNameToPageName: Record<string, ScreenName | undefined> = {
  [BuyANewDeviceStackScreenName.DEVICE_CONFIGURATION]: ScreenName.AAL_PDP_PAGE,
  [BringYourDeviceStackScreenName.BYOD_NATIVE_PDP_PAGE]: ScreenName.BYOD_PDP_PAGE,
  [AgnosticPdpScreenName.AGNOSTIC_PDP]: ScreenName.AGNOSTIC_PDP_PAGE,
};

/** Of the wrapper in which the shared product page draws the card. */
export const AGNOSTIC_NUMBER_PORT_IN_TEST_ID = "AgnosticNumberPortIn";

export const portInNumberTestIds = createIdsMap(["NumberPortInCard", "MenuItem"], "NumberPortIn");
export const numberPortInTestIds = {
  differentOptionLink: (name = "numberPortIn") => getGeneratedTestID(name, "NumberPortInFSCard"),
};

export const portInNumberKeepNumberModalTestId = getGeneratedTestID(
  NumberPortInModals.KEEP,
  "portInNumber",
  "Action sheet",
);
export const keepMyNumberSaveButton = getGeneratedTestID("save", "KeepMyNumberModal");
export const keepMyNumberXCloseButton = getGeneratedTestID("x-close", "KeepMyNumberModal");

export const portInNumberNewNumberModalTestId = getGeneratedTestID(
  NumberPortInModals.NEW_NUMBER,
  "portInNumber",
  "Action sheet",
);
export const seachAddressTestId = getGeneratedTestID("inputTextSearchAddress", "SearchAddress");
export const marketAreaCodesTestId = getGeneratedTestID("marketAreaCodes", "AreaCodes");
export const addNewNumberSaveButton = getGeneratedTestID("save", "AddNewNumberModal");
export const addNewNumberXCloseButton = getGeneratedTestID("x-close", "AddNewNumberModal");
export const areaCodeInputTestId = createIdsMap(["Item"], "AreaCodeInputItem");
