import { featureFlagsManager } from "@quarvel/core/flags";
import { useSend } from "@quarvel/core/sending";
import { useAppSelector } from "@quarvel/core/store";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { AddOnCardFlowTypes } from "@quarvel/features/buying/names";
import {
  type CartOutcome,
  leaveProductPage,
  navigateToNextStep,
  showQuarvelToastGeneralErrorAndGoToCart,
} from "@quarvel/features/buying/to-cart";
import {
  goToWebAndSendAnalytics,
  navigateToAddOnsAndSendAnalytics,
  refusalOf,
  submitOrder,
  type UpgradeOrderAnswer,
} from "@quarvel/features/upgrade/order/hand-off";
import { addPPODeeplinkParamUrl } from "@quarvel/frame/navigation/deep-links";
import { useStayDuring } from "@quarvel/frame/navigation/stack";
import { useSkeletonSelector, useSkeletonUtils } from "@quarvel/frame/pages/skeleton-page/context";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import type { UpgradePageContext } from "../pageContext";
import { priceSummarySelector } from "../state";
import { text } from "../texts";
import { tell, tellComingSoon } from "./obstacles";
import { obstacleOf, type PriceSummaryData, totalsOf } from "./priceSummary";

type Outcome = CartOutcome<UpgradeOrderAnswer>;

/** What the price summary shows, and what its button does. */
export function useOrderUpgrade(data: PriceSummaryData) {
  const { getSkeletonState } = useSkeletonUtils();
  const page = useSkeletonSelector((state: UpgradePageContext) => state);
  const deepLinkAction = useAppSelector(priceSummarySelector);
  const stayDuring = useStayDuring();
  const totals = totalsOf(page, data);
  const obstacle = obstacleOf(page, data, deepLinkAction);

  async function order(): Promise<ServiceResult<UpgradeOrderAnswer, Outcome>> {
    const configured = getSkeletonState() as UpgradePageContext;
    const outcome = await stayDuring(submitOrder(configured, data));
    if (outcome.kind !== "added") return [outcome, undefined];
    await leaveProductPage(() => goOn(configured, outcome.added));
    return [undefined, outcome.added];
  }

  /** Accessories and protection are chosen on this page, or on one of their own. */
  function goOn(configured: UpgradePageContext, answer: UpgradeOrderAnswer) {
    const { handOffURL, losgIds, nextStep } = answer;
    if (!handOffURL) return navigateToNextStep(nextStep);
    if (featureFlagsManager.getFeatureFlag("SVC_DEVICE_CONFIG_ACCESSORIES")) {
      const url = addPPODeeplinkParamUrl(handOffURL, configured.deepLinkPpoParam);
      return goToWebAndSendAnalytics(configured, data, answer, url);
    }
    const context = {
      ...configured,
      losgId: losgIds,
      flowType: AddOnCardFlowTypes.NATIVE_UPGRADE,
      pdpMonthlyPrice: totals.monthlyPrice,
      pdpOnetimePrice: totals.todayPrice,
      pdpHandoff: handOffURL,
    };
    return navigateToAddOnsAndSendAnalytics(context, data);
  }

  const { send, isSending } = useSend(order, {
    onFailed(outcome) {
      if (outcome.kind === "unknown")
        return showQuarvelToastGeneralErrorAndGoToCart({ title: text("upgradePage.unknownOrder") });
      showToast({
        title: text("upgradePage.notOrdered"),
        text: text("upgradePage.notOrderedText"),
        ...refusalOf(outcome),
        iconType: ToastIconType.ERROR_ALERT_ICON,
      });
    },
  });

  function onPress() {
    if (!obstacle) void send();
    else if (obstacle === "notOnSale")
      tellComingSoon(data.labels?.comingSoon, Object.values(data.variants ?? {})[0]?.model);
    else tell(obstacle);
  }

  return { ...totals, isSending, isIncomplete: !!obstacle, onPress };
}
