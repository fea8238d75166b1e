export { CardArrivalContext } from "./CardArrival";
export { CardFailureContext } from "./CardFailure";
export { CardPropsContext } from "./CardProps";
export { CardWrapper, type CardWrapperProps } from "./CardWrapper";
export {
  ActionOptionType,
  CardActionType,
  type CardRefresh,
  ContextType,
  getCardEventActions,
  type TriggeredEvent,
  useShouldClearCache,
  useTriggeredCardAction,
} from "./cardActions";
export { ErrorCard, type ErrorCardProps } from "./ErrorCard";
export {
  getMandatoryCardsError,
  type MandatoryCard,
  type MandatoryCardsStatus,
  useMandatoryCardsData,
  validateMandatoryCards,
} from "./mandatoryCards";
export { SkeletonPageCardWrapper, type SkeletonPageCardWrapperProps } from "./SkeletonPageCardWrapper";
export { getCardWrapperTestId, HomeEmbraceBgMainViewTestId } from "./testIds";
export { type CardRequestOptions, cardDataArgs } from "./useCardData";
export { useCardsSideEffects } from "./useCardsSideEffects";
