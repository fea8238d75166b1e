/*
 * Adds up the present choices and takes them through the order. A press first looks for an
 * obstacle; without one, the choices are submitted, reported and carried on to the site or the
 * next step. The phone's variant and prices come from the upgrade's context, the choices from the
 * page's skeleton state, and the caller gets totals and flags for its button.
 */
import { featureFlagsManager } from "@quarvel/core/flags";
import { EventId, monitor } from "@quarvel/core/logger";
import { useAppSelector } from "@quarvel/core/store";
import { extrasOf } from "@quarvel/features/buying/choice";
import { tellObstacle } from "@quarvel/features/buying/obstacles";
import { usePaymentAsOffered } from "@quarvel/features/buying/price";
import {
  type CartOutcome,
  goOnWithPhone,
  leaveProductPage,
  removePDPFromNavigateState,
  useAdd,
} from "@quarvel/features/buying/to-cart";
import {
  contextOf,
  submitOrder,
  tellNotOrdered,
  totalsOf,
  type UpgradeOrderAnswer,
} from "@quarvel/features/upgrade/order/hand-off";
import { type DeviceVariant, selectUpgradeDevice } from "@quarvel/features/upgrade/state";
import { useSkeletonSelector, useSkeletonUtils } from "@quarvel/frame/pages/skeleton-page/context";
import { openOnSite } from "@quarvel/frame/web/browser";
import { useNavigation } from "@react-navigation/native";
import { text } from "../texts";
import { type Choices, selectChoices } from "./choices";
import { reportOrder } from "./reportOrder";
import { usePhone, useUpgrade } from "./usePhone";

interface Ordered {
  configured: Choices;
  answer: UpgradeOrderAnswer;
}

/** What all choices come to, and the way with them into the cart and to the checkout. */
export function useOrder() {
  const upgrade = useUpgrade();
  const { device, variant, prices, isWhole } = usePhone();
  const isRenewing = useAppSelector((state) => !!selectUpgradeDevice(state).renewal);
  const { getSkeletonSelector } = useSkeletonUtils();
  const navigation = useNavigation();
  const chosen = useSkeletonSelector(selectChoices);
  // Until the phone's details are in, no prices are passed, as a phone from the list may not have
  // all of them yet.
  usePaymentAsOffered(isWhole ? prices : undefined);
  const totals = totalsOf(chosen, { variants: prices });

  async function add(): Promise<CartOutcome<Ordered>> {
    // Read at the moment of ordering, not taken from the render. The same choices then go to the
    // order, the report and the next page, even if the customer changes one meanwhile.
    const configured = getSkeletonSelector(selectChoices);
    const outcome = await submitOrder(configured, { variants: prices });
    // A refusal goes back unchanged and is not reported as an order.
    if (outcome.kind !== "added") return outcome;
    reportOrder(upgrade, device, configured);
    return { kind: "added", added: { configured, answer: outcome.added } };
  }

  async function goOn({ configured, answer }: Ordered, pageKey: string) {
    const { handOffURL, nextStep = {}, report } = answer;
    const priceData = { variants: prices };
    monitor.sendDeviceUpgradeEvent(EventId.DEVICE_UPGRADE_HANDOFF_TO_WEB, report?.Attributes ?? {});
    // Looked up before the page is left, because the routes may be different afterwards.
    const linesPage = navigation.getState()?.routes.find(({ name }) => name === "deviceUpgrade");
    await leaveProductPage(pageKey, () =>
      handOffURL
        ? openOnSite(handOffURL, { isBehindLoader: true })
        : goOnWithPhone(nextStep, contextOf(configured, priceData, answer), priceData),
    );
    // Its lines may do other things by now.
    removePDPFromNavigateState(featureFlagsManager.getFeatureFlag("SVC_SUPPORT_MODIFY_CART"), linesPage?.key);
  }

  const { send, isSending, lineInCart } = useAdd({
    add,
    goOn,
    tell: tellNotOrdered,
    lineOf: ({ answer }) => answer.losgIds,
  });

  // No totals means no price, which is told before sold-out stock or open accessories.
  const obstacle = totals ? obstacleOf(variant, chosen) : "noPrice";
  const onPress = () =>
    obstacle ? tellObstacle(text(`upgradeConfiguration.obstacles.${obstacle}`)) : void send();

  return {
    ...totals,
    lineInCart,
    onPress,
    isSending,
    isIncomplete: !!obstacle,
    /** A phone whose colors and prices are still on their way, or asked for anew, cannot be ordered. */
    isHalted: !isWhole || isRenewing,
  };
}

/** Why the phone can't be ordered as it is. */
function obstacleOf(variant: DeviceVariant | undefined, chosen: Choices) {
  // Only an explicit false is sold out; a variant without the field can be ordered, as in the
  // color and capacity lists.
  if (variant?.inStock === false) return "soldOut";
  return extrasOf(chosen).selectedAccessory?.isValid === false ? "openAccessories" : undefined;
}
