/*
 * Declares the test IDs in three groups: one for the category and validation screens, one for the
 * product page and one for the SIM sheet. Components read them by name, as in
 * ids.ScanEidBarcodeButton, so a name changed here has to change there too.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";

export const bringYourDeviceTestIds = createIdsMap(
  [
    "DeviceCategories",
    "CategoriesMenuOptions",
    "DeviceValidation",
    "ImeiValidationInput",
    "EidValidationInput",
    "DeviceValidationNextButton",
    "DeviceCategoriesPageTitle",
    "DeviceCategoriesSegmentedList",
    "ScanImeiBarcodeButton",
    "ScanEidBarcodeButton",
  ],
  "BringYourOwnDevice",
);

export const byodPdpTestIds = createIdsMap(
  [
    "ByodPdpCtaCard",
    "ByodPdpDeviceInfoCard",
    "ByodPdpImageCard",
    "ByodPdpPromotionCard",
    "ByodPdpCtaCardButton",
    "ByodPdpImage",
  ],
  "ByodPdp",
);

export const fulfillmentsModalTestIds = createIdsMap(
  ["FulfillmentsModalText", "FulfillmentsModalMailButton", "FulfillmentsModalOnDemandButton"],
  "FulfillmentsModal",
);
