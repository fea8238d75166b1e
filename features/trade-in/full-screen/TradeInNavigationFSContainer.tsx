/*
 * Fits the trade-in's shared step engine with full-screen pages. A table pairs route keys with
 * page components, a function builds the header, and both go to TradeInSteps along with the
 * initial route. The HTML page is taken straight from the offers module, while the other pages
 * come from this folder.
 */
import {
  type TradeInFlowParams,
  TradeInHtmlContent,
  type TradeInPages,
  TradeInStack,
  TradeInSteps,
  tradeInText,
} from "@quarvel/features/trade-in/offers";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { CheckYourDeviceFSPage, DeviceConditionsFSPage, QualifyingQuestionsFSPage } from "./conditionPages";
import { SelectBrandFSPage, SelectCapacityFSPage, SelectModelFSPage } from "./listPages";
import { TradeInIMEIFSPage } from "./TradeInIMEIFSPage";

const pages: TradeInPages = {
  [TradeInStack.IMEI_PAGE]: TradeInIMEIFSPage,
  [TradeInStack.SELECT_BRAND_PAGE]: SelectBrandFSPage,
  [TradeInStack.SELECT_MODEL_PAGE]: SelectModelFSPage,
  [TradeInStack.SELECT_CAPACITY_PAGE]: SelectCapacityFSPage,
  [TradeInStack.DEVICE_CONDITIONS_PAGE]: DeviceConditionsFSPage,
  [TradeInStack.HYLA_CHECK_YOUR_DEVICE_PAGE]: CheckYourDeviceFSPage,
  [TradeInStack.QUALIFYING_QUESTIONS_PAGE]: QualifyingQuestionsFSPage,
  [TradeInStack.HTML_CONTENT]: TradeInHtmlContent,
};

/**
 * A function and not a constant, because close comes from its caller. This way the two texts are
 * also looked up on each call and not once at load.
 */
const header = ({ close }: { close: () => void }): HeaderOptions => ({
  title: tradeInText("tradeInSteps.title"),
  headerShown: true,
  headerBackButtonOptions: { labelVisible: false },
  headerButtonsOptions: {
    hideAllButtons: true,
    customButton: { text: tradeInText("tradeInSteps.cancel"), onPress: close },
  },
});

/** The trade-in's steps in full screen. Stands in a provider of `TradeInContext`. */
export const TradeInNavigationFSContainer = ({ initialRoute }: Pick<TradeInFlowParams, "initialRoute">) => (
  <TradeInSteps initialRoute={initialRoute} pages={pages} header={header} />
);
