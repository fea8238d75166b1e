export {
  carouselCardsListTestId,
  carouselLeftArrowTestId,
  carouselRightArrowTestId,
  currencyPricePerMonthTestId,
  getEyebrowTextTestId,
  getPanelContainerTestId,
  getSupportMoreHelp,
  perMonthPricePerMonthTestId,
  pricePerMonthTestId,
  recommendationsTouchableOpacityTestId,
} from "./testIds";
