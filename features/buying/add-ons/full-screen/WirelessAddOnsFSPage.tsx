/*
 * Opens the newer page with a narrowed state. `pageStateOf` first brings the params into one
 * shape, then `knownOf` keeps the listed fields. The page load gets a flow code that is worked out
 * from that same state.
 */
import { useConst } from "@quarvel/core/utils/hooks";
import { purchaseStep } from "@quarvel/features/buying/pieces";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { AddOnsPage } from "../AddOnsPage";
import { type AddOnsPageState, pageStateOf } from "../addOns";
import { type AddOnsStepParams, wirelessAddOnsFSPageSkeletonId } from "../names";
import { flowCodeOf } from "../useContinueWithAddOns";

/** The cards learn these and nothing else of the steps before. */
const KNOWN = [
  ...["priceData", "skuid", "productKey", "ban", "subscriber", "losgId", "flowType", "isUpSellEnabled"],
  ...["pdpOnetimePrice", "pdpMonthlyPrice", "pdpHandoff", "deepLinkPpoParam", "isNonWirelessUser"],
  ...["model", "manufacturer", "selectedColor", "selectedCapacity"],
  ...["planGroupId", "isByod", "cpopProductcode"],
];

/**
 * Each listed name gets a key, with undefined where the state has no value. `selectedSku` is not
 * on the list and stays behind, but its value goes along as `skuid`.
 */
const knownOf = (state: AddOnsPageState): AddOnsPageState =>
  Object.fromEntries(KNOWN.map((name) => [name, state[name]]));

/**
 * Tells the scroll view to hold the first visible child in place when content above it changes,
 * counting from the very first child. It stands outside the component so that each render passes
 * the same object.
 */
const STAYING = { minIndexForVisible: 0 };

/** The add-ons step of the newer look. */
export const WirelessAddOnsFSPage = purchaseStep(({ params }: { params: AddOnsStepParams }) => {
  const state = useConst(() => knownOf(pageStateOf(params)));
  // Reads the narrowed state, so a field that the flow code depends on has to be in `KNOWN`.
  const pageLoadOverride = useConst(() => ({ flowCode: flowCodeOf(state) }));
  const backgroundColor = useColors("uiRibbonBackgroundGray");
  return (
    <View style={{ flex: 1, backgroundColor }}>
      <AddOnsPage
        state={state}
        skeletonId={wirelessAddOnsFSPageSkeletonId}
        maintainVisibleContentPosition={STAYING}
        pageLoadOverride={pageLoadOverride}
      />
    </View>
  );
});
