/*
 * Joins the Strivo card's data with the page's shared state and returns what the choice shows and
 * does. Choices are written to that state, from which the price card reads them as well.
 */
import { keepExtras, type SelectedStrivo, useAsOffered } from "@quarvel/features/buying/choice";
import { useSkeletonSelector, useUpdateSkeletonState } from "@quarvel/frame/pages/skeleton-page/context";
import { canHaveStrivo, type PlanPageState, selectPlan, selectStrivo } from "../plans";
import { extractStrivoDetails, isAddOnLabelsExists, type StrivoCardData } from "./strivoDetails";

/** Whether the line gets Strivo. Nobody pays for it who has not asked for it. */
export function useStrivoChoice(data: StrivoCardData | undefined) {
  const details = extractStrivoDetails(data);
  const { addOnSkuId, addOnOfferId, monthlyPrice } = details;
  const share = useUpdateSkeletonState();
  const plan = useSkeletonSelector(selectPlan);
  // This is the raw choice, while `isWanted` goes through `selectStrivo`. A plan that can't take
  // Strivo hides the choice without erasing it, so it counts again with the next plan that can.
  const chosen = useSkeletonSelector(({ selectedStrivo }: PlanPageState) => selectedStrivo);
  const knownSku = useSkeletonSelector(({ strivoSku }: PlanPageState) => strivoSku);
  const line = useSkeletonSelector(({ losgID }: PlanPageState) => losgID);
  const isWanted = !!useSkeletonSelector(selectStrivo);
  const offered = details.addOnExists ? { addOnSkuId, addOnOfferId, monthlyPrice } : undefined;
  // `chosen &&` matters: without a choice there is nothing to bring up to date, so an offer can't
  // switch Strivo on by itself.
  useAsOffered(chosen, chosen && offered, (selectedStrivo) => share({ selectedStrivo }));
  useAsOffered(knownSku, addOnSkuId, (strivoSku) => share({ strivoSku }));
  const choose = (selectedStrivo?: SelectedStrivo) => {
    keepExtras(line, { selectedStrivo });
    share({ selectedStrivo });
  };
  // The refusal also appears when the card offers no Strivo at all, whatever the plan. Before a
  // plan is chosen, `canHaveStrivo` is true and the choice stays open.
  return {
    details,
    isWanted,
    /** Said in the choice's place. */
    refusal: offered && canHaveStrivo(plan) ? undefined : isAddOnLabelsExists(plan),
    want: () => choose(offered),
    decline: () => choose(),
  };
}
