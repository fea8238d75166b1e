import type { LinkClick } from "@quarvel/core/analytics";
import { type PageState, useUpdateSkeletonState } from "@quarvel/frame/pages/skeleton-page/context";
import { useEffect } from "react";

export interface FiberCheckoutPriceRecord {
  /** "$75.00" */
  monthlyPrice?: string;
  todayText?: string;
  buttonText?: string;
  /** Where one pays. */
  checkoutUrl?: string;
  analytics?: { button?: LinkClick };
}

export const checkoutPriceOf = (shared: PageState) =>
  shared.checkoutPrice as FiberCheckoutPriceRecord | undefined;

/** Tells the page's bar what the order costs and where it is paid, until the cart holds nothing to pay for. */
export function FiberCheckoutPriceCard(record: FiberCheckoutPriceRecord) {
  const share = useUpdateSkeletonState();
  const { monthlyPrice, todayText, buttonText, checkoutUrl, analytics } = record;
  useEffect(() => {
    share({ checkoutPrice: { monthlyPrice, todayText, buttonText, checkoutUrl, analytics } });
  }, [share, monthlyPrice, todayText, buttonText, checkoutUrl, analytics]);
  useEffect(() => () => share({ checkoutPrice: undefined }), [share]);
  return null;
}
