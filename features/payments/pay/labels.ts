import { useAppSelector } from "@quarvel/core/store";
import type { OneClickLabels } from "@quarvel/features/payments/model";
import { billAndPaymentOneClickPaymentDataSelector } from "@quarvel/features/payments/state";
import { createContext, useContext } from "react";
import { text } from "./texts";
import type { en } from "./texts.en";

export type LabelKey = keyof typeof en.oneClickPayment;
export type Label<Key extends string = LabelKey> = (key: Key, x?: string, y?: string) => string;

/** Gives the server's text where it sent one, else the built-in one, with values in place of "[[X]]" and "[[Y]]". */
export const labelReader =
  <Key extends string>(server: OneClickLabels | undefined, builtIn: (key: Key) => string): Label<Key> =>
  (key, x = "", y = "") =>
    (server?.[key] || builtIn(key)).replace("[[X]]", () => x).replace("[[Y]]", () => y);

export const labelsOf = (server: OneClickLabels | undefined): Label =>
  labelReader(server, (key: LabelKey) => text(`oneClickPayment.${key}`));

/** A payment page's own. The store's data may be gone, or another page's, while it is still open. */
export const PageLabels = createContext<OneClickLabels | undefined>(undefined);

export function useServerLabels(): OneClickLabels | undefined {
  const stored = useAppSelector(billAndPaymentOneClickPaymentDataSelector)?.labels;
  return useContext(PageLabels) ?? stored;
}

export const useLabel = (): Label => labelsOf(useServerLabels());
