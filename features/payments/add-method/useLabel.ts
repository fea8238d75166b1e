import { labelsOver } from "@quarvel/core/i18n";
import { useAppSelector } from "@quarvel/core/store";
import { billAndPaymentAddPaymentMethodLabelsSelector } from "@quarvel/features/payments/state";
import { text } from "./texts";

/** The flow's words: the server's where it sent some. */
export const useLabel = () =>
  labelsOver(text, "addMethod", useAppSelector(billAndPaymentAddPaymentMethodLabelsSelector));
