/*
 * Joins the classic screens to the shared step navigator. A table from route to page goes into
 * `TradeInSteps`, along with a function that returns the header options for a route. That function
 * gets its ways back and out from what the navigator hands it, and its step number from `STEP_OF`.
 * Pages and header share no props here and meet only inside `TradeInSteps`.
 */
import {
  STEP_OF,
  type TradeInFlowParams,
  TradeInHtmlContent,
  type TradeInPages,
  TradeInStack,
  TradeInSteps,
  tradeInText,
} from "@quarvel/features/trade-in/offers";
import { TradeInNavigationHeader } from "./header";
import {
  DeviceConditionsPage,
  HylaCheckYourDevicePage,
  InfoPage,
  NonHylaCheckYourDevicePage,
  QualifyingQuestionsPage,
  SelectBrandPage,
  SelectCapacityPage,
  SelectModelPage,
  TradeInIMEIPage,
} from "./pages";

/**
 * Stands outside the component, so each render passes on the same object rather than a new one.
 */
const pages: TradeInPages = {
  [TradeInStack.SELECT_BRAND_PAGE]: SelectBrandPage,
  [TradeInStack.SELECT_MODEL_PAGE]: SelectModelPage,
  [TradeInStack.SELECT_CAPACITY_PAGE]: SelectCapacityPage,
  [TradeInStack.QUALIFYING_QUESTIONS_PAGE]: QualifyingQuestionsPage,
  [TradeInStack.NON_HYLA_CHECK_YOUR_DEVICE_PAGE]: NonHylaCheckYourDevicePage,
  [TradeInStack.HYLA_CHECK_YOUR_DEVICE_PAGE]: HylaCheckYourDevicePage,
  [TradeInStack.DEVICE_CONDITIONS_PAGE]: DeviceConditionsPage,
  [TradeInStack.INFO_PAGE]: InfoPage,
  [TradeInStack.IMEI_PAGE]: TradeInIMEIPage,
  [TradeInStack.HTML_CONTENT]: TradeInHtmlContent,
};

/** The trade-in's steps in the older look. Stands in a provider of `TradeInContext`. */
export const TradeInNavigationContainer = ({ initialRoute }: Pick<TradeInFlowParams, "initialRoute">) => (
  <TradeInSteps
    initialRoute={initialRoute}
    pages={pages}
    header={({ route, navigation, close }) => ({
      headerShown: true,
      // Reads the navigation state when the header is drawn, not when the options are built. At
      // index 0 there is no way back and only the cancel button leads out; from index 1 on both
      // are there.
      header: () => {
        // A route without an entry gives undefined, which hides the bars; the 0 passed as
        // `currentStep` then goes undrawn. The test is against undefined and not for truthiness,
        // so that an entry of 0 would still show them.
        const step = STEP_OF[route.name];
        return (
          <TradeInNavigationHeader
            currentPageName={tradeInText("tradeInSteps.title")}
            // The first step's way back is the way out.
            canGoBack={navigation.getState().index > 0}
            onBackPress={() => navigation.goBack()}
            showCancel
            cancelText={tradeInText("tradeInSteps.cancel")}
            onCancelPress={close}
            isVisible={step !== undefined}
            currentStep={step ?? 0}
          />
        );
      },
    })}
  />
);
