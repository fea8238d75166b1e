export { CardActionType as CARD_ACTIONS } from "@quarvel/frame/pages/page-builder/registry";
export {
  clearActionRegistry,
  clearSelectorCache,
  createAction,
  createSelectorFromPath,
  getActionCreator,
  getValueByPath,
  registerAction,
  registerSliceActions,
} from "./actionCreators";
export { parseWaitTimeOption, refetchCard } from "./refetchCard";
export { cardIdOf, preserveCardMetadata, replaceCardInSections } from "./replaceCard";
export { setAccountInFocus } from "./setAccountInFocus";
