/*
 * Opens the two purchase flows for links. openByod navigates at once, while openAddALine sends a
 * deep link through QueueItHandler first, then offers it to the shared product page and navigates
 * only if that doesn't take it.
 */
import { logger } from "@quarvel/core/logger";
import { getUrlParams } from "@quarvel/core/utils/urls";
import { AgnosticIntent } from "@quarvel/features/buying/names";
import { QueueItHandler } from "@quarvel/features/shop/waiting-room";
import type { LinkDescriptor } from "@quarvel/frame/navigation/links";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { handleAgnosticDeepLink } from "./agnosticDeepLinks";
import { earlyOrderOf } from "./earlyOrder";

export function openByod({ url = "", pageParams }: LinkDescriptor): void {
  // Page parameters are spread last, so they win over the same names in the address.
  rootNavigation.navigate("ByodStackNavigator", { ...getUrlParams(url), ...pageParams });
}

export async function openAddALine(link: LinkDescriptor): Promise<void> {
  async function goOn(referralFlow: unknown) {
    const isTaken = await handleAgnosticDeepLink(link.url ?? "", {
      intent: AgnosticIntent.AAL,
      ...earlyOrderOf(link),
    });
    logger.info("AddALineModule; agnostic deep link result:", isTaken);
    if (isTaken) return;
    // referralFlow comes last, so the value given to goOn replaces the page's, even when it is
    // undefined.
    rootNavigation.navigate("BuyANewDevice", { ...link.pageParams, ...earlyOrderOf(link), referralFlow });
  }
  if (link.isDeepLink) QueueItHandler.enqueue(goOn, link.linkDestinationUrl);
  else await goOn(link.pageParams?.referralFlow);
}
