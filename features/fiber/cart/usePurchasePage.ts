import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { useScopedSelector } from "@quarvel/core/store";
import type { FiberPageState } from "@quarvel/features/fiber/names";
import { selectRibbonHeaderHeight } from "@quarvel/frame/navigation/headers/state";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import { refetchSkeletonPageCards } from "@quarvel/frame/pages/skeleton-page/api";
import { CAP_HEIGHT } from "@quarvel/ui/design-system/ribbon";
import { useEffect, useState } from "react";

export const cardsParamsOf = ({ addressId, cartId }: Partial<FiberPageState>) => ({ addressId, cartId });

/**
 * Another number for each cart: one that was changed on the site begins a new page, with new costs. When that is told
 * again, the page stays, as somebody may be typing an address, and only its cards are renewed.
 */
export function useCartVersion(cardNames: string[]): number {
  const [version, setVersion] = useState(0);
  useEffect(
    () =>
      realTimeUpdateService.subscribeToInvokeRefresh((trigger, isRepeated) => {
        if (trigger !== UpdateTriggers.CART_UPDATED) return;
        // The server's own cache may be from before the carrier's systems knew of the change.
        if (isRepeated) void refetchSkeletonPageCards(cardNames, true);
        else setVersion((last) => last + 1);
      }),
    [cardNames],
  );
  return version;
}

/** Room for the newer header, which lies over the page and ends in a cap. */
export function useRoomForHeader(): number {
  const isFullScreen = useFeatureFlagEnabled("SVC_USE_FIBER_BUYFLOW_FS");
  const height = useScopedSelector(selectRibbonHeaderHeight) ?? 0;
  return isFullScreen ? height + CAP_HEIGHT : 0;
}
