import { getAppDispatch, getAppSelector } from "@quarvel/core/store";
import { toDollars } from "@quarvel/core/utils/pure";
import { selectWantedFiberExtras, setFiberExtraWanted } from "@quarvel/features/fiber/flow";
import type { SelectedFiberItems } from "@quarvel/features/fiber/names";
import {
  useSkeletonSelector,
  useSkeletonUtils,
  useUpdateSkeletonState,
} from "@quarvel/frame/pages/skeleton-page/context";
import { useEffect } from "react";
import { selectedItemsOf } from "./choice";
import { amountIn } from "./pieces/FiberAddonButton";
import type { FiberAddonRecord } from "./records";

export type AddonMode = "included" | "selected" | "notSelected";

/** The page's list of chosen items says how an extra stands, however often its card is drawn anew. */
export function useFiberAddonChoice(record: FiberAddonRecord) {
  const { id, button, isIncluded, isInCart, includedWith } = record;
  const { getSkeletonState } = useSkeletonUtils();
  const share = useUpdateSkeletonState();
  const mode = useSkeletonSelector((shared): AddonMode => {
    const { addons } = selectedItemsOf(shared);
    if (isIncluded || (includedWith && addons[includedWith])) return "included";
    return addons[id] ? "selected" : "notSelected";
  });

  function show(isSelected: boolean) {
    const { plan, addons } = selectedItemsOf(getSkeletonState());
    const monthlyPrice = toDollars(button.monthlyPrice) ?? (amountIn(button.formattedPrice) || 0);
    const chosen = isSelected ? { id, monthlyPrice, includedWith } : undefined;
    share({ selectedItems: { plan, addons: { ...addons, [id]: chosen } } satisfies SelectedFiberItems });
  }
  /** Is kept with the purchase, also for the extras of another plan. */
  function choose(isWanted: boolean) {
    getAppDispatch()(setFiberExtraWanted({ id, isWanted }));
    show(isWanted);
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: once it is known; from then on the page's list holds
  useEffect(() => {
    const isWanted = getAppSelector(selectWantedFiberExtras)[id] ?? isInCart;
    // Beside this plan it may cost nothing, though it was paid for beside the former one.
    if (isWanted && !isIncluded && !(id in selectedItemsOf(getSkeletonState()).addons)) show(true);
  }, [isInCart]);
  return { mode, choose };
}
