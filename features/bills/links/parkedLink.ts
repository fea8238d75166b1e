import { useAppSelector } from "@quarvel/core/store";
import type { BillService } from "@quarvel/features/bills/model";
import { handleGenericGetDataError } from "@quarvel/features/payments/openers";
import {
  deepLinkBanSelector,
  deepLinkNavigationLinkSelector,
  billAndPaymentDispatch as dispatch,
  setDeepLinkBan,
  setDeepLinkNavigationLink,
  setWasCalledWithDeepLink,
  wasCalledWithDeepLinkSelector,
} from "@quarvel/features/payments/state";
import { useEffect, useEffectEvent } from "react";

/** Leaves a link for the bill card, which may not have its accounts yet. Without an account it takes the link away. */
export function parkLink(accountNumber?: string, url?: string): void {
  dispatch(setDeepLinkBan(accountNumber));
  dispatch(setDeepLinkNavigationLink(url));
  dispatch(setWasCalledWithDeepLink(accountNumber !== undefined));
}

/** Follows a parked link, once. One with an address waits for the account tab, one without for the home page. */
export function useParkedLink(
  place: "home" | "accountTab",
  services: BillService[],
  follow: (service: BillService, url?: string) => void,
) {
  const isParked = useAppSelector(wasCalledWithDeepLinkSelector);
  const ban = useAppSelector(deepLinkBanSelector);
  const url = useAppSelector(deepLinkNavigationLinkSelector);
  const waitsHere = isParked && place === (url ? "accountTab" : "home");

  const take = useEffectEvent(() => {
    parkLink();
    const service = services.find(({ accountNumber }) => accountNumber === ban);
    if (service) follow(service, url);
    else handleGenericGetDataError();
  });
  useEffect(() => {
    if (waitsHere) take();
  }, [waitsHere]);
}
