export { RoundCard, type RoundCardProps } from "./RoundCard";
export {
  RoundSelectionCard,
  type RoundSelectionCardProps,
  type SelectionCardItem,
  type SelectionCardLook,
} from "./RoundSelectionCard";
export { SelectionScrollCards, type SelectionScrollCardsProps } from "./SelectionScrollCards";
