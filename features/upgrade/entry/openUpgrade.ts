/*
 * Turns a link or a card of the app into one set of params and opens the page that fits them.
 * onNavigate rewrites a card as a link, onUrlNavigate builds the params, and continueFlow picks
 * the page. A link from outside passes the waiting room in between; others go on directly.
 */
import { logger } from "@quarvel/core/logger";
import { NATIVE_FLOW_ID, NativeUrl } from "@quarvel/core/types";
import { AgnosticIntent } from "@quarvel/features/buying/names";
import { earlyOrderOf, handleAgnosticDeepLink } from "@quarvel/features/shop/entry";
import { QueueItHandler } from "@quarvel/features/shop/waiting-room";
import { loginModule } from "@quarvel/frame/login/module";
import { UserAccountStatus, UserAccountType } from "@quarvel/frame/login/types";
import type { LinkDescriptor } from "@quarvel/frame/navigation/links";
import type { NativeFlowRequest } from "@quarvel/frame/navigation/native-flow";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import type { UpgradeParams } from "./names";

/** A link from outside stands in line first, and closes what it has opened once the site takes over. */
export function onUrlNavigate(link: LinkDescriptor): void | Promise<void> {
  const { url = "", pageParams, isDeepLink, linkDestinationUrl, isSaleEventCard } = link;
  // Later entries win: the early order overrides the link's params, and the fixed flags override
  // both, so a link cannot set openModalFromNative for itself.
  const params: UpgradeParams = {
    ...pageParams,
    ...earlyOrderOf(link),
    newDeviceInitialScreen: false,
    isSelectionPage: false,
    openModalFromNative: false,
    forceSelectionOfCurrentDevice: true,
    isSaleEventCard: Boolean(isSaleEventCard),
  };
  if (!isDeepLink) return continueFlow(url, params);
  // Without a ctn the customer still has to say which line it is, so the selection page is asked
  // for. With one, both flags below stay false.
  const isLineOpen = !pageParams?.ctn;
  QueueItHandler.enqueue(
    (referralFlow) =>
      continueFlow(url, {
        ...params,
        newDeviceInitialScreen: isLineOpen,
        isSelectionPage: isLineOpen,
        openModalFromNative: true,
        deepLink: link,
        referralFlow,
      }),
    linkDestinationUrl,
  );
}

/** The same for a card that names a flow of the app. */
export function onNavigate({
  nativeFlowId,
  pageParams,
  lineNumber,
}: NativeFlowRequest): void | Promise<void> {
  const isSelection = nativeFlowId === NATIVE_FLOW_ID.nativeDeviceUpgradeSelectionPage;
  // No isDeepLink is set, so a card skips the waiting room. A ctn in pageParams wins over
  // lineNumber, as it is spread last.
  return onUrlNavigate({
    url: isSelection ? NativeUrl.AGNOSTIC_INTENT_DEVICE_SELECTION : NativeUrl.UPGRADE_DEVICE,
    pageParams: { ...(lineNumber && { ctn: lineNumber }), ...pageParams },
  });
}

export async function continueFlow(url: string, params: UpgradeParams): Promise<void> {
  // Comes before the eligibility question: this customer has a phone already and lacks just the
  // line.
  if (url === NativeUrl.AGNOSTIC_INTENT_DEVICE_SELECTION)
    return rootNavigation.navigate("deviceUpgrade", { ...params, isSelectionPage: true });

  const { deepLink, deepLinkAction, deepLinkPpoParam } = params;
  // True means that the link has been dealt with, and nothing more may be opened here. The
  // fallback to an empty string keeps String from turning a missing number into the word
  // "undefined".
  const isTaken = await handleAgnosticDeepLink(url, {
    intent: AgnosticIntent.UPGRADE,
    subscriberNumber: String(deepLink?.pageParams?.ctn ?? ""),
    newDeviceSkuId: String(deepLink?.pageParams?.skuId ?? ""),
    deepLinkAction,
    deepLinkPpoParam,
  });
  logger.info("DeviceUpgradeModule; handleAgnosticDeepLink: ", isTaken);
  if (isTaken) return;

  logger.info("DeviceUpgradeModule; BAU");
  const account = loginModule.findAccountByAccountTypeAndStatus(
    UserAccountType.WIRELESS,
    UserAccountStatus.ACTIVE,
  );
  // The upgrade needs an active wireless account. Guests and customers without one are led to buy
  // a phone instead, with the same params.
  rootNavigation.navigate(account ? "deviceUpgrade" : "BuyANewDevice", params);
}
