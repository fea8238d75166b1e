import { logger } from "@quarvel/core/logger";
import { getUrlParams } from "@quarvel/core/utils/urls";
import { AgnosticIntent } from "@quarvel/features/buying/names";
import { QueueItHandler } from "@quarvel/features/shop/waiting-room";
import type { LinkDescriptor } from "@quarvel/frame/navigation/links";
import { isScreenThere, rootNavigation } from "@quarvel/frame/navigation/root";
import { openOnSite } from "@quarvel/frame/web/browser";
import { handleAgnosticDeepLink } from "./agnosticDeepLinks";
import { earlyOrderOf } from "./earlyOrder";

const SITE_PATHS = { ByodStackNavigator: "/buy/byod", BuyANewDevice: "/buy/add-a-line" };

type Params = Record<string, unknown>;

export function openByod({ url = "", pageParams }: LinkDescriptor): void {
  openBuyFlow("ByodStackNavigator", { ...getUrlParams(url), ...pageParams });
}

export async function openAddALine(link: LinkDescriptor): Promise<void> {
  async function goOn(referralFlow: unknown) {
    const isTaken = await handleAgnosticDeepLink(link.url ?? "", {
      intent: AgnosticIntent.AAL,
      ...earlyOrderOf(link),
    });
    logger.info("AddALineModule; agnostic deep link result:", isTaken);
    if (!isTaken) openBuyFlow("BuyANewDevice", { ...link.pageParams, ...earlyOrderOf(link), referralFlow });
  }
  if (link.isDeepLink) QueueItHandler.enqueue(goOn, link.linkDestinationUrl);
  else await goOn(link.pageParams?.referralFlow);
}

/** The app's own flow where this build has it, else the site's. */
function openBuyFlow(screen: keyof typeof SITE_PATHS, params: Params) {
  if (isScreenThere(screen)) return rootNavigation.navigate(screen, params);
  void openOnSite(SITE_PATHS[screen] + queryOf(params));
}

function queryOf(params: Params): string {
  const pairs = Object.entries(params)
    .filter(([, value]) => ["string", "number", "boolean"].includes(typeof value))
    .map(([name, value]) => `${encodedOnce(name)}=${encodedOnce(String(value))}`);
  return pairs.length > 0 ? `?${pairs.join("&")}` : "";
}

/** What comes from a link's own query is encoded already. */
const encodedOnce = (value: string) => encodeURIComponent(value).replace(/%25([\da-f]{2})/gi, "%$1");
