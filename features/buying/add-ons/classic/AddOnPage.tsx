import { useConst } from "@quarvel/core/utils/hooks";
import { AddOnCardFlowTypes } from "@quarvel/features/buying/names";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { AddOnsPage } from "../AddOnsPage";
import { pageStateOf } from "../addOnsPage";
import { aalAddOnPageSkeletonId, nativeUpgradeAddOnPageSkeletonId } from "../names";

/** The add-ons step of the older look. */
export function AddOnPage({ route: { params } }: Pick<ScreenProps<"AddOnPage">, "route">) {
  const state = useConst(() => pageStateOf(params));
  const isUpgrade = state.flowType === AddOnCardFlowTypes.NATIVE_UPGRADE;
  const skeletonId = isUpgrade ? nativeUpgradeAddOnPageSkeletonId : aalAddOnPageSkeletonId;
  return <AddOnsPage state={state} skeletonId={skeletonId} />;
}
