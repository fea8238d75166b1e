import { useAppSelector } from "@quarvel/core/store";
import { NativeUrl } from "@quarvel/core/types";
import type { BillService } from "@quarvel/features/bills/model";
import { openPaymentLandingPage } from "@quarvel/features/payments/openers";
import { knownAccount } from "@quarvel/features/payments/service";
import {
  deepLinkBanSelector,
  deepLinkNavigationLinkSelector,
  billAndPaymentDispatch as dispatch,
  setDeepLinkBan,
  setDeepLinkNavigationLink,
  setWasCalledWithDeepLink,
  wasCalledWithDeepLinkSelector,
} from "@quarvel/features/payments/state";
import { getActiveRoutePath, rootNavigation, rootNavigationRef } from "@quarvel/frame/navigation/root";
import { useEffect, useEffectEvent } from "react";
import { openAutopayOf } from "./openAutopayOf";

let stopWatching: (() => void) | undefined;

/**
 * Leaves a link for the bill card of the tab that was just opened: it may not have its accounts yet. Whoever leaves that
 * tab, or opens something over it, has gone on, and the link is dropped.
 */
export function parkLink(accountNumber: string, url?: string): void {
  dropLink();
  dispatch(setDeepLinkBan(accountNumber));
  dispatch(setDeepLinkNavigationLink(url));
  dispatch(setWasCalledWithDeepLink(true));

  let place = pathInFront();
  stopWatching = rootNavigation.addListener("state", () => {
    const path = pathInFront();
    // The tab's own first page may be built only now.
    if (place.every((name, depth) => path[depth] === name)) place = path;
    else dropLink();
  });
}

const pathInFront = () => getActiveRoutePath(rootNavigationRef.current?.getRootState());

function dropLink(): void {
  stopWatching?.();
  stopWatching = undefined;
  dispatch(setDeepLinkBan(undefined));
  dispatch(setDeepLinkNavigationLink(undefined));
  dispatch(setWasCalledWithDeepLink(false));
}

/** Follows a parked link, once. One with an address waits for the account tab, one without for the home page. */
export function useParkedLink(
  place: "home" | "accountTab",
  services: BillService[],
  follow: (service: BillService, url?: string) => void,
) {
  const isParked = useAppSelector(wasCalledWithDeepLinkSelector);
  const ban = useAppSelector(deepLinkBanSelector) ?? "";
  const url = useAppSelector(deepLinkNavigationLinkSelector);
  const waitsHere = isParked && place === (url ? "accountTab" : "home");

  const take = useEffectEvent(() => {
    dropLink();
    const service = services.find(({ accountNumber }) => accountNumber === ban);
    if (service) follow(service, url);
    // It shares another one's bill, and has no card of its own.
    else if (url === NativeUrl.PAYMENT) openPaymentLandingPage(ban);
    else void openAutopayOf(knownAccount(ban), { isFromAnywhere: true });
  });
  useEffect(() => {
    if (waitsHere) take();
  }, [waitsHere]);
}
