/*
 * Turns the configuration of the product page and the loaded price data into what the price
 * summary shows and does. A press that meets an obstacle only explains it; otherwise useAdd gets
 * add to submit the order and goOn to leave the page with the answer. The configuration that was
 * submitted travels along with the answer, so that the step after the order describes what was
 * ordered.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import { useAppSelector } from "@quarvel/core/store";
import {
  tellComingSoon,
  tellObstacle,
  tellPhoneObstacle,
  useNothingMissing,
} from "@quarvel/features/buying/obstacles";
import { usePaymentAsOffered, useSharePrices } from "@quarvel/features/buying/price";
import { type CartOutcome, goOnWithPhone, leaveProductPage, useAdd } from "@quarvel/features/buying/to-cart";
import {
  contextOf,
  goToWebAndSendAnalytics,
  navigateToAddOnsAndSendAnalytics,
  submitOrder,
  tellNotOrdered,
  totalsOf,
  type UpgradeOrderAnswer,
} from "@quarvel/features/upgrade/order/hand-off";
import { addPPODeeplinkParamUrl } from "@quarvel/frame/navigation/deep-links";
import { useSkeletonSelector, useSkeletonUtils } from "@quarvel/frame/pages/skeleton-page/context";
import { NativeUpgradeCardNames as Cards } from "../names";
import type { UpgradePageContext } from "../pageContext";
import { priceSummarySelector } from "../state";
import { text } from "../texts";
import { type Obstacle, obstacleOf, type PriceSummaryData } from "./priceSummary";

interface Ordered {
  configured: UpgradePageContext;
  answer: UpgradeOrderAnswer;
}

/** What the price summary shows, and what its button does. */
export function useOrderUpgrade(data: PriceSummaryData) {
  const { getSkeletonState } = useSkeletonUtils();
  const page = useSkeletonSelector((state: UpgradePageContext) => state);
  const deepLinkAction = useAppSelector(priceSummarySelector);
  useSharePrices(data.variants);
  usePaymentAsOffered(data.variants);
  const totals = totalsOf(page, data);
  const obstacle = obstacleOf(page, data, deepLinkAction);

  async function add(): Promise<CartOutcome<Ordered>> {
    // Read when the order is sent instead of taken from the page of the last render, and kept in
    // the result so that openNext works on the same configuration.
    const configured = getSkeletonState() as UpgradePageContext;
    const outcome = await submitOrder(configured, data);
    if (outcome.kind !== "added") return outcome;
    return { kind: "added", added: { configured, answer: outcome.added } };
  }

  /** Accessories and protection are chosen on this page, or on one of their own. */
  function openNext({ configured, answer }: Ordered) {
    const { handOffURL, nextStep } = answer;
    const context = contextOf(configured, data, answer);
    // This comes before the flag, which therefore matters only when the answer has an address. An
    // answer without a next step passes on an empty object.
    if (!handOffURL) return goOnWithPhone(nextStep ?? {}, context, data);
    if (featureFlagsManager.getFeatureFlag("SVC_DEVICE_CONFIG_ACCESSORIES")) {
      // The parameter of an early-order link has to be put on the address here, or it would not
      // reach the site: "spring" ends up as ppo=spring.
      const url = addPPODeeplinkParamUrl(handOffURL, configured.deepLinkPpoParam);
      return goToWebAndSendAnalytics(configured, data, answer, url);
    }
    return navigateToAddOnsAndSendAnalytics(context, data);
  }

  const { send, isSending, lineInCart } = useAdd({
    add,
    goOn: (ordered, pageKey) => leaveProductPage(pageKey, () => openNext(ordered)),
    tell: tellNotOrdered,
    lineOf: ({ answer }) => answer.losgIds,
  });

  const order = {
    ...totals,
    lineInCart,
    isSending,
    isIncomplete: !!obstacle,
    // The same obstacle decides isIncomplete and the press, so an order shown as incomplete is
    // never sent from here.
    onPress: () => (obstacle ? tell(obstacle, data) : void send()),
  };
  // CHOICES stands further down as a const. That works because it is read when the hook runs,
  // after the module has been evaluated.
  return useNothingMissing(order, CHOICES);
}

const CHOICES = [
  Cards.NATIVE_UPGRADE_INSTALLMENTS_CARD,
  Cards.NATIVE_UPGRADE_TREVANT_CARD,
  Cards.NATIVE_UPGRADE_INSURANCE_CARD,
  Cards.NATIVE_UPGRADE_ACCESSORIES_CARD,
];

/** A press on the dead button says why it is dead. */
function tell(obstacle: Obstacle, { labels, variants }: PriceSummaryData) {
  // The reminder names the model of the first variant, or no model where there are no variants.
  if (obstacle === "notOnSale")
    void tellComingSoon(labels?.comingSoon, Object.values(variants ?? {})[0]?.model);
  else if (obstacle === "openAccessories")
    tellObstacle(text("upgradePage.openAccessories"), text("upgradePage.openAccessoriesText"));
  else tellPhoneObstacle(obstacle);
}
