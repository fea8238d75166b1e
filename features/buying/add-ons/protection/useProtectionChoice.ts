import { NO_THANKS_OPTION } from "@quarvel/features/buying/names";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { useSkeletonSelector, useUpdateSkeletonState } from "@quarvel/frame/pages/skeleton-page/context";
import { selectProtection } from "../addOnsPage";
import {
  insurancesCompareFunction,
  type ProtectionCardAnalytics,
  type ProtectionCardData,
} from "./protection";

/** How the phone is protected. Nobody pays for it who has not asked for it. */
export function useProtectionChoice(data: ProtectionCardData = {}, analytics?: ProtectionCardAnalytics) {
  const options = [...(data.insurances ?? [])].sort(insurancesCompareFunction);
  const share = useUpdateSkeletonState();
  const chosen = useSkeletonSelector(selectProtection);

  function choose(productId: string) {
    const option = options.find((each) => each.productId === productId);
    if (!option) return;
    reportClick(analytics?.selectLinkClick && { ...analytics.selectLinkClick, linkName: option.title });
    const { skuId, offerId = productId, price } = option;
    share({ selectedInsurance: { skuId, offerId, price } });
  }

  const isChosen = ({ offerId, productId }: (typeof options)[number]) =>
    (offerId ?? productId) === (chosen?.offerId ?? NO_THANKS_OPTION);
  return { options, selectedId: options.find(isChosen)?.productId, choose };
}
