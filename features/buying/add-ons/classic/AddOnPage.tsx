/*
 * Turns the params of the step into the page's state and picks the skeleton that matches the
 * purchase.
 */
import { useConst } from "@quarvel/core/utils/hooks";
import { AddOnCardFlowTypes } from "@quarvel/features/buying/names";
import { purchaseStep } from "@quarvel/features/buying/pieces";
import { AddOnsPage } from "../AddOnsPage";
import { pageStateOf } from "../addOns";
import { type AddOnsStepParams, aalAddOnPageSkeletonId, nativeUpgradeAddOnPageSkeletonId } from "../names";

/** The add-ons step of the older look. */
export const AddOnPage = purchaseStep(({ params }: { params: AddOnsStepParams }) => {
  const state = useConst(() => pageStateOf(params));
  // Any other flow type, and a missing one too, gets the skeleton of a new line, so only an
  // upgrade has to name itself.
  const isUpgrade = state.flowType === AddOnCardFlowTypes.NATIVE_UPGRADE;
  const skeletonId = isUpgrade ? nativeUpgradeAddOnPageSkeletonId : aalAddOnPageSkeletonId;
  return <AddOnsPage state={state} skeletonId={skeletonId} />;
});
