export { RoundCard, type RoundCardProps } from "./RoundCard";
export {
  RoundSelectionCard,
  type SelectionCardItem,
  type SelectionCardLook,
} from "./RoundSelectionCard";
export { SelectionScrollCards, type SelectionScrollCardsProps } from "./SelectionScrollCards";
