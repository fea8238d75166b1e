/*
 * Computes the ids that tests find elements by. The constants are built once, when the module
 * loads, while the functions build theirs on each call because the result depends on an argument.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";

/**
 * An empty string counts as no id, so the generated one stands in.
 */
export const getPanelContainerTestId = (testId?: string) => testId || getGeneratedTestID("panelContainer");
/**
 * "offer" gives "offer_text".
 */
export const getEyebrowTextTestId = (testId?: string) => `${testId || getGeneratedTestID("Eyebrow")}_text`;
export const getSupportMoreHelp = (name = "supportButton") => getGeneratedTestID(name);

export const carouselRightArrowTestId = getGeneratedTestID("RightArrow", "NavigationArrow");
export const carouselLeftArrowTestId = getGeneratedTestID("LeftArrow", "NavigationArrow");
export const carouselCardsListTestId = getGeneratedTestID("carouselCardsList", "Carousel");
export const pricePerMonthTestId = getGeneratedTestID("pricePerMonth");
export const perMonthPricePerMonthTestId = getGeneratedTestID("perMonthPricePerMonth");
export const currencyPricePerMonthTestId = getGeneratedTestID("currencyPricePerMonth");
export const recommendationsTouchableOpacityTestId = getGeneratedTestID(
  "TouchableOpacity",
  "NetworkMapRecommendations",
);
