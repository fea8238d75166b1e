/*
 * Builds two groups of test ids from lists of names, one under "BuyNewDevice" for cards and legal
 * modals, one under "PaymentOption" for the payment choice.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";

export const buyNewDeviceTestIds = createIdsMap(
  [
    "ColorsCard",
    "CapacitiesCard",
    "MenuItem",
    "PaymentOptionsCard",
    "DeviceDetailsCard",
    "CtaSummaryCard",
    "CtaSummaryCardContinueButton",
    "LongLegalModal",
    "LongLegalModalTradeIn",
  ],
  "BuyNewDevice",
);

export const deviceConfigurationTestIds = createIdsMap(
  ["noThanksBtn", "legalText", "payInstallment"],
  "PaymentOption",
);
