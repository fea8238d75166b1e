import { labelReader, useServerLabels } from "@quarvel/features/payments/pay";
import { text } from "./texts";
import type { en } from "./texts.en";

/** The arrangement's labels come with the payment page's. */
export const useLabel = () =>
  labelReader(useServerLabels(), (key: keyof typeof en.paymentArrangement) =>
    text(`paymentArrangement.${key}`),
  );
