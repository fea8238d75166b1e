import { useAppSelector } from "@quarvel/core/store";
import { labelsOver } from "@quarvel/features/payments/parts";
import { billAndPaymentAddPaymentMethodLabelsSelector } from "@quarvel/features/payments/state";
import { text } from "./texts";

/** The flow's words: the server's where it sent some. */
export const useLabel = () =>
  labelsOver(text, "addMethod", useAppSelector(billAndPaymentAddPaymentMethodLabelsSelector));
