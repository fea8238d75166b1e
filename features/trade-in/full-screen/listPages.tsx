/*
 * Draws the three steps that narrow a phone down by brand, model and capacity. Each page gives its
 * props to its own hook, reports its page load with the flow code, and puts the hook's list and
 * press handler into a TradeInSpecFS. Where a press leads is up to the hook. The titles come from
 * its labels and are undefined as long as those are.
 */
import { PageName } from "@quarvel/core/analytics";
import {
  TradeInStack,
  type TradeInStepProps,
  tradeInDeviceSpecTestIds,
  useSelectBrandPage,
  useSelectCapacityPage,
  useSelectModelPage,
  useTradeInPageLoad,
} from "@quarvel/features/trade-in/offers";
import { TradeInPage } from "./parts";
import { TradeInSpecFS } from "./TradeInSpecFS";

export function SelectBrandFSPage(props: TradeInStepProps) {
  const { labels, brands, navigateToSelectAModel } = useSelectBrandPage(props);
  useTradeInPageLoad(PageName.SELECT_BRAND_PAGE, props.routeParams.flowCode);
  return (
    <TradeInPage step={TradeInStack.SELECT_BRAND_PAGE} title={labels?.selectABrand}>
      <TradeInSpecFS
        testID={tradeInDeviceSpecTestIds.brandSpecContainer}
        list={brands}
        onItemPress={navigateToSelectAModel}
        notEligibleText={labels?.notEligiblePhone}
      />
    </TradeInPage>
  );
}

export function SelectModelFSPage(props: TradeInStepProps) {
  const { labels, modelsList, navigateToNextScreen } = useSelectModelPage(props);
  useTradeInPageLoad(PageName.SELECT_MODEL_PAGE, props.routeParams.flowCode);
  return (
    <TradeInPage step={TradeInStack.SELECT_MODEL_PAGE} title={labels?.selectAModel}>
      <TradeInSpecFS
        testID={tradeInDeviceSpecTestIds.modelSpecContainer}
        list={modelsList}
        onItemPress={navigateToNextScreen}
        notEligibleText={labels?.notEligiblePhoneModel}
      />
    </TradeInPage>
  );
}

export function SelectCapacityFSPage(props: TradeInStepProps) {
  // The value of asked goes on as busy and puts a spinner on its row. It has to be an entry of
  // capacities itself, because the rows are compared with ===.
  const { labels, capacities, setTargetAndGetOffer, asked } = useSelectCapacityPage(props);
  const { flowCode, modelName } = props.routeParams;
  useTradeInPageLoad(PageName.SELECT_CAPACITY_PAGE, flowCode);
  return (
    <TradeInPage step={TradeInStack.SELECT_CAPACITY_PAGE} title={labels?.selectCapacity} device={modelName}>
      <TradeInSpecFS
        testID={tradeInDeviceSpecTestIds.capacitySpecContainer}
        list={capacities}
        onItemPress={setTargetAndGetOffer}
        busy={asked}
      />
    </TradeInPage>
  );
}
