import { useSkeletonSelector, useUpdateSkeletonState } from "@quarvel/frame/pages/skeleton-page/context";
import { canHaveStrivo, selectPlan, selectStrivo } from "../plans";
import { extractStrivoDetails, isAddOnLabelsExists, type StrivoCardData } from "./strivoDetails";

/** Whether the line gets Strivo. Nobody pays for it who has not asked for it. */
export function useStrivoChoice(data: StrivoCardData | undefined) {
  const details = extractStrivoDetails(data);
  const { addOnSkuId, addOnOfferId, monthlyPrice } = details;
  const share = useUpdateSkeletonState();
  const plan = useSkeletonSelector(selectPlan);
  const isWanted = !!useSkeletonSelector(selectStrivo);
  return {
    details,
    isWanted,
    /** Said in the choice's place. */
    refusal: details.addOnExists && canHaveStrivo(plan) ? undefined : isAddOnLabelsExists(plan),
    want: () => share({ selectedStrivo: { addOnSkuId, addOnOfferId, monthlyPrice } }),
    decline: () => share({ selectedStrivo: undefined }),
  };
}
