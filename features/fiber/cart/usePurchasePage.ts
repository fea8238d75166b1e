import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { useScopedSelector } from "@quarvel/core/store";
import type { FiberPageState } from "@quarvel/features/fiber/names";
import { selectRibbonHeaderHeight } from "@quarvel/frame/navigation/headers/state";
import { UpdateTriggers, useReloadAfter } from "@quarvel/frame/pages/real-time-updates";
import { CAP_HEIGHT } from "@quarvel/ui/design-system/ribbon";
import { useCallback, useState } from "react";

export const cardsParamsOf = ({ addressId, cartId }: Partial<FiberPageState>) => ({ addressId, cartId });

const CHANGES = [UpdateTriggers.CART_UPDATED];

/** Another number for each cart: one that was changed on the site begins a new page, with new costs. */
export function useCartVersion(): number {
  const [version, setVersion] = useState(0);
  useReloadAfter(
    CHANGES,
    useCallback(() => setVersion((last) => last + 1), []),
  );
  return version;
}

/** Room for the newer header, which lies over the page and ends in a cap. */
export function useRoomForHeader(): number {
  const isFullScreen = useFeatureFlagEnabled("SVC_USE_FIBER_BUYFLOW_FS");
  const height = useScopedSelector(selectRibbonHeaderHeight) ?? 0;
  return isFullScreen ? height + CAP_HEIGHT : 0;
}
