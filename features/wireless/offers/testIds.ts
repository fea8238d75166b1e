/*
 * Makes the test ids for the offers page and its installments section from a list of names.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";

export const installmentsIds = createIdsMap(
  [
    "deviceInstallmentsCardTitle",
    "devicePaidOff",
    "deviceInstallmentPaidOffText",
    "deviceInstallmentPaidOffMessage",
    "deviceButtonAction",
    "trevantOffersLoading",
    "trevantOffersPage",
  ],
  "NewInstallments",
);
