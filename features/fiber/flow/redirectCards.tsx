import { useAppSelector } from "@quarvel/core/store";
import { useOwnPage } from "@quarvel/frame/navigation/own-page";
import { type NavigateToUrlOptions, urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { useEffect } from "react";
import { leaveFiberFor, leaveForPlansOnSite } from "./leaveFiber";
import { selectFiberUserSessionServiceAddressId } from "./state";

/** Leads the customer on as soon as they see its page, once, and draws nothing. */
function useLeaveAtOnce(leave: () => void) {
  const { goOnInFront } = useOwnPage();
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, however often the card is drawn again
  useEffect(() => goOnInFront(leave), []);
  return null;
}

/** Without `forceWeb` the app would answer for the site's page, and the customer go in circles. */
export const FiberHandoffUrl = ({ url }: { url: string }) =>
  useLeaveAtOnce(() =>
    leaveFiberFor(() =>
      urlNavigationHandler.navigateToURL({ urlToNavTo: url, requiresAuth: true, forceWeb: true }),
    ),
  );

interface WebRedirectionProps {
  cardData?: { fiberWebUrl?: string };
}

export const FiberWebRedirectionErrorCard = ({ cardData }: WebRedirectionProps) =>
  cardData?.fiberWebUrl ? <FiberHandoffUrl url={cardData.fiberWebUrl} /> : null;

interface NativeRedirectProps {
  cardData?: { redirectTarget?: string | NavigateToUrlOptions };
}

export const FiberPdpNativeRedirectCard = ({ cardData }: NativeRedirectProps) =>
  cardData?.redirectTarget ? <NativeRedirect target={cardData.redirectTarget} /> : null;

const NativeRedirect = ({ target }: { target: string | NavigateToUrlOptions }) =>
  useLeaveAtOnce(() => leaveFiberFor(() => urlNavigationHandler.navigateToURL(target)));

/** Plans that cannot be shown here: the site's page takes over. */
export function FiberPdpErrorCard() {
  const addressId = useAppSelector(selectFiberUserSessionServiceAddressId);
  return useLeaveAtOnce(() => leaveForPlansOnSite(addressId));
}
