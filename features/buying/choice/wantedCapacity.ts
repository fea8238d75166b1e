import { createSkeletonSelector, useSkeletonSelector } from "@quarvel/frame/pages/skeleton-page/context";

/** Part of what a page that sells a phone shares. */
export interface CapacityChoice {
  /** Where a color doesn't come in the wanted capacity: the variant that shows instead, which was nobody's choice. */
  capacityStandIn?: { skuId: string; wanted: string | undefined };
}

interface InCapacity {
  skuId: string;
  capacity?: string;
}

const selectStandIn = createSkeletonSelector((page) => (page as CapacityChoice).capacityStandIn);

/** The capacity that was pressed last, also while a color is in view that isn't made in it. */
export function useWantedCapacity(shown: InCapacity | undefined): string | undefined {
  const standIn = useSkeletonSelector(selectStandIn);
  return standIn && standIn.skuId === shown?.skuId ? standIn.wanted : shown?.capacity;
}

/** To share with another color. A press on a capacity shares `CAPACITY_PRESSED` in its place. */
export const keepWantedCapacity = (
  wanted: string | undefined,
  { skuId, capacity }: InCapacity,
): CapacityChoice => ({ capacityStandIn: capacity === wanted ? undefined : { skuId, wanted } });

export const CAPACITY_PRESSED: CapacityChoice = { capacityStandIn: undefined };
