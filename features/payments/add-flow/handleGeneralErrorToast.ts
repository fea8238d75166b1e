/*
 * Warns of a general failure with a toast that has only a title.
 */
import { translate } from "@quarvel/core/i18n";
import { showPaymentToast } from "@quarvel/features/payments/parts";

export const handleGeneralErrorToast = (): void =>
  showPaymentToast("warning", { title: translate("generalErrorModal.titleText"), text: "" });
