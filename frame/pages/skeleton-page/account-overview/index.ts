export {
  AccountOverviewActions,
  addCardToNeedToUpdateSlimCards,
  deleteWelcomeCenterCard,
  removeCardFromNeedToUpdateSlimCard,
  type SlimCardUpdate,
  setAccountSkeletonData,
  setFeedLoading,
  setWelcomeCenterCards,
  setWelcomeCenterCardsLoading,
} from "./actions";
export {
  CardNames,
  IMAGE_RIGHT_CARD_TEMPLATE_KEY,
  SLIM_ORDER_CARD,
  SLIM_RECENTLY_VIEWED_CARD,
  WELCOME_CENTER_CARD_NAME,
} from "./cardNames";
export { fetchWelcomeCenterCards, getWelcomeCenterCards } from "./welcomeCenterCards";
