/*
 * Registers the classic card with its placeholder; the card's own code is imported on demand.
 */
import { register } from "@quarvel/frame/register";
import { ClassicPlaceholder } from "./ClassicPlaceholder";

export default {
  init() {
    register.skeletonCard(
      "BILL_AND_PAYMENT_CARD",
      () => import("./BillAndPaymentManager"),
      ClassicPlaceholder,
    );
  },
};
