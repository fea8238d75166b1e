export { createDispatcher, type ElementProps } from "./createDispatcher";
export {
  type CardNode,
  CHILD_LISTS,
  hasInputs,
  nodesOf,
  numberOf,
  readCard,
  recordOf,
  textOf,
} from "./document";
export { matchesPattern } from "./matchesPattern";
export { openCardLink } from "./openCardLink";
export { type CardField, type CardForm, useCardForm } from "./useCardForm";
