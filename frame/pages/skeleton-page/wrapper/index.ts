export { CardArrivalContext, IsHeldBackContext } from "./CardArrival";
export { CardFailureContext } from "./CardFailure";
export { CardPropsContext } from "./CardProps";
export { CardWrapper, type CardWrapperProps } from "./CardWrapper";
export {
  ActionOptionType,
  CardActionType,
  ContextType,
  getCardEventActions,
  useShouldClearCache,
  useTriggeredCardAction,
} from "./cardActions";
export { ErrorCard, type ErrorCardProps } from "./ErrorCard";
export {
  getMandatoryCardsError,
  type MandatoryCard,
  useMandatoryCardsData,
  validateMandatoryCards,
} from "./mandatoryCards";
export { SkeletonPageCardWrapper } from "./SkeletonPageCardWrapper";
export { getCardWrapperTestId, HomeEmbraceBgMainViewTestId } from "./testIds";
export { type CardRequestOptions, cardDataArgs } from "./useCardData";
export { useCardsSideEffects } from "./useCardsSideEffects";
