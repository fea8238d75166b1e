/*
 * Builds the test IDs of the IMEI page from a list of names and the common word "tradeInIMEI".
 */
import { createIdsMap } from "@quarvel/core/utils/pure";

export const tradeInImeiTestIds = createIdsMap(
  [
    "DeviceCategories",
    "CategoriesMenuOptions",
    "DeviceValidation",
    "ImeiValidationInput",
    "EidValidationInput",
    "DeviceValidationNextButton",
    "DeviceCategoriesPageTitle",
    "ScanImeiBarcodeButton",
    "regularFlowButton",
    "clearIcon",
    "toolTipIcon",
  ],
  "tradeInIMEI",
);
