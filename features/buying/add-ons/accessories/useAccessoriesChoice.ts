import { type Accessory, type SelectedAccessories, useAsOffered } from "@quarvel/features/buying/choice";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { useSkeletonSelector, useUpdateSkeletonState } from "@quarvel/frame/pages/skeleton-page/context";
import { useState } from "react";
import { selectAccessoriesChoice, selectPhone, useKeepExtras } from "../addOns";
import { type AccessoriesAnalytics, isDecline } from "./accessory";

export interface AccessoriesChoiceOptions {
  accessories?: Accessory[];
  analytics?: AccessoriesAnalytics;
  setAccessoriesToSend: (chosen: Accessory[], isValid: boolean) => void;
  updateContextWithCardData?: (data: { selectedAccessory: SelectedAccessories }) => void;
  /** The page learns of each press. Elsewhere it waits for the confirmation. */
  isAddonsPage?: boolean;
  /** A press is enough, nothing has to be confirmed. */
  isSettledAtOnce?: boolean;
  isGuidedFlow?: boolean;
  onNoThanksAccSelected?: (isDeclined: boolean) => void;
}

/** Any number of accessories, or none. A choice is known by its SKUs, so that it outlives a new answer. */
export function useAccessoriesChoice({
  accessories = [],
  analytics,
  setAccessoriesToSend,
  updateContextWithCardData,
  isAddonsPage = false,
  isSettledAtOnce = false,
  isGuidedFlow,
  onNoThanksAccSelected,
}: AccessoriesChoiceOptions) {
  const share = useUpdateSkeletonState();
  const known = useSkeletonSelector(selectAccessoriesChoice);
  const phone = useSkeletonSelector(selectPhone);
  const keep = useKeepExtras();
  useAsOffered(known, known && asOffered(known, accessories, phone), (selectedAccessory) =>
    share({ selectedAccessory }),
  );
  const skus = known?.openSkus ?? known?.selectedAccessories.map(({ skuId }) => skuId) ?? [];
  const [isDeclined, setIsDeclined] = useState(!!known?.isValid && skus.length === 0);
  const chosenOf = (ids: typeof skus) =>
    accessories.filter((each) => !isDecline(each) && ids.includes(each.skuId));
  const chosen = chosenOf(skus);

  function toggle(accessory: Accessory) {
    const { skuId } = accessory;
    reportClick(accessory.analytics);
    const next = skus.includes(skuId) ? skus.filter((id) => id !== skuId) : [...skus, skuId];
    setIsDeclined(false);
    // First the open record, then the choice: the other way round the last press would be lost.
    const open = { selectedAccessories: [], ...known, isValid: false, openSkus: next };
    updateContextWithCardData?.({ selectedAccessory: open });
    if (isAddonsPage || isSettledAtOnce) tick(chosenOf(next), isSettledAtOnce || next.length === 0);
  }

  function tick(selectedAccessories: Accessory[], isValid: boolean) {
    keep({ selectedAccessory: { selectedAccessories, isValid, chosenFor: phone } });
    setAccessoriesToSend(selectedAccessories, isValid);
  }

  function decline() {
    setIsDeclined(true);
    tick([], true);
    if (isGuidedFlow) onNoThanksAccSelected?.(true);
    if (known) reportClick(analytics?.noThanksSelected);
  }

  return {
    chosen,
    isDeclined,
    isSelected: (accessory: Accessory) =>
      isDecline(accessory) ? isDeclined : skus.includes(accessory.skuId),
    press: (accessory: Accessory) => (isDecline(accessory) ? decline() : toggle(accessory)),
    decline,
    /** What was chosen has still to be confirmed. */
    isOpen: chosen.length > 0 && !known?.isValid,
    confirm: () => tick(chosen, true),
  };
}

/** The choice among what there is for this phone; nothing where none of it is left. */
function asOffered(
  { selectedAccessories, isValid, openSkus }: SelectedAccessories,
  accessories: Accessory[],
  chosenFor: string | undefined,
): SelectedAccessories | undefined {
  const newest = (sku: Accessory["skuId"]) => accessories.find(({ skuId }) => !!sku && skuId === sku);
  const isNoneWanted = isValid && selectedAccessories.length === 0;
  const left = {
    selectedAccessories: selectedAccessories.flatMap(({ skuId }) => newest(skuId) ?? []),
    openSkus: openSkus?.filter(newest),
  };
  const isAnyLeft = left.selectedAccessories.length > 0 || !!left.openSkus?.length;
  return isAnyLeft || isNoneWanted ? { ...left, isValid, chosenFor } : undefined;
}
