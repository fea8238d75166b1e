import { AnalyticsManager, FlowCodeValues, LinkPosition } from "@quarvel/core/analytics";
import { EventId, monitor } from "@quarvel/core/logger";
import { AddOnPageStackScreenName, FlagCodes } from "@quarvel/features/buying/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { openOnSite } from "@quarvel/frame/web/browser";
import type { NativeUpgradePdpContext, PriceData } from "./context";
import { getVariantPrice, type UpgradeOrderAnswer } from "./order";
import { phonePricesOf } from "./totals";

const CONTINUE = { linkName: "Continue", eventCode: "myQuarvel_Upgrade_Add_To_Cart_Submit" };

function reportContinue(page: NativeUpgradePdpContext, priceData: PriceData, linkDestinationUrl: string) {
  const { contractType, contractLength } = getVariantPrice(page, priceData) ?? {};
  AnalyticsManager.sendRNFormResponse({
    linkDestinationUrl,
    linkPosition: LinkPosition.FOOTER,
    linkName: CONTINUE.linkName,
    statusCode: FlagCodes.STATUS_CODE,
    successFlag: Number(FlagCodes.SUCCESS_FLAG),
    optionalData: {
      flowCode: FlowCodeValues.DSUP,
      contractType: contractType ?? "",
      contractLength: String(contractLength ?? ""),
      tradeInFlag: page.selectedTradeIn ? "1" : "0",
    },
    eventCode: CONTINUE.eventCode,
  });
}

/** To the site's checkout. Settles once its page covers the app's. */
export async function goToWebAndSendAnalytics(
  page: NativeUpgradePdpContext,
  priceData: PriceData,
  answer: UpgradeOrderAnswer | undefined,
  handOffUrl: string | undefined,
): Promise<void> {
  if (!handOffUrl) return;
  reportContinue(page, priceData, handOffUrl);
  monitor.sendDeviceUpgradeEvent(EventId.DEVICE_UPGRADE_HANDOFF_TO_WEB, answer?.report?.Attributes ?? {});
  await openOnSite(handOffUrl, { isBehindLoader: true });
}

/**
 * What a page that follows begins with. It adds protection and accessories to the phone's price itself, and knows what
 * was pressed of them: what this page has filled in by itself is no choice there.
 */
export function contextOf<Page extends NativeUpgradePdpContext>(
  { selectedInsurance, selectedAccessory, ...page }: Page,
  priceData: PriceData,
  { losgIds, handOffURL }: UpgradeOrderAnswer,
) {
  const phone = phonePricesOf(page, priceData);
  return {
    ...page,
    losgId: losgIds,
    pdpMonthlyPrice: phone?.monthlyPrice,
    pdpOnetimePrice: phone?.todayPrice,
    pdpHandoff: handOffURL,
  };
}

/** To protection and accessories, which the phone's line of the cart then gets. */
export function navigateToAddOnsAndSendAnalytics(
  context: NativeUpgradePdpContext & Record<string, unknown>,
  priceData: PriceData,
): void {
  reportContinue(context, priceData, "url");
  rootNavigation.navigate(AddOnPageStackScreenName.ADD_ON_PAGE, { context, priceData });
}
