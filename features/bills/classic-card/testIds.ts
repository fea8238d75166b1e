/*
 * Builds the test ids of the card, its list and its action sheet, one map for each. Components
 * look an id up by the name listed here, so a renamed entry has to be renamed where it is used.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";

export const billAndPaymentTestIds = createIdsMap(
  [
    "footerViewBillLinkTestId",
    "paymentCtaTestId",
    "headerLabelTestId",
    "billChevronTestId",
    "tooltipContentTestId",
    "tooltipCloseTestId",
    "hasStatus",
    "paymentStatusMessageTestId",
    "bPAnimatedPaymentMessage",
    "bPActionButtonText",
    "bPActionButtonID",
  ],
  "BillAndPayment",
);

export const billAndPaymentsListIds = createIdsMap(["rootView"], "BillAndPaymentList");

export const actionSheetTestIds = createIdsMap(
  ["redDotTestID", "touchableServiceTestID", "serviceNameTestID", "accountNumberTestID"],
  "ActionSheet",
);
