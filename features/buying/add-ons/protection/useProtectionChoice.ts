import { NO_THANKS_OPTION } from "@quarvel/features/buying/names";
import { isProtected } from "@quarvel/features/buying/price";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { useSkeletonSelector, useUpdateSkeletonState } from "@quarvel/frame/pages/skeleton-page/context";
import { useLayoutEffect } from "react";
import { selectProtection } from "../addOns";
import {
  insurancesCompareFunction,
  type ProtectionCardAnalytics,
  type ProtectionCardData,
  type ProtectionOption,
} from "./protection";

/** How the phone is protected. A line goes on with what it has, and nobody else pays who has not asked for it. */
export function useProtectionChoice(data: ProtectionCardData = {}, analytics?: ProtectionCardAnalytics) {
  const options = [...(data.insurances ?? [])].sort(insurancesCompareFunction);
  const share = useUpdateSkeletonState();
  const chosen = useSkeletonSelector(selectProtection);

  const current = options.find(({ isCurrent }) => isCurrent);
  const take = ({ productId, skuId, offerId = productId, price }: ProtectionOption) => {
    const endsCurrent = offerId === NO_THANKS_OPTION && isProtected(current);
    share({ selectedInsurance: { skuId, offerId, price, endsCurrent } });
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: taken once, when the card's data arrive
  useLayoutEffect(() => {
    if (current && !chosen) take(current);
  }, [!current]);

  function choose(productId: string) {
    const option = options.find((each) => each.productId === productId);
    if (!option) return;
    reportClick(analytics?.selectLinkClick && { ...analytics.selectLinkClick, linkName: option.title });
    take(option);
  }

  const isChosen = ({ offerId, productId }: (typeof options)[number]) =>
    (offerId ?? productId) === (chosen?.offerId ?? NO_THANKS_OPTION);
  return { options, selectedId: options.find(isChosen)?.productId, choose };
}
