export {
  headerPopups,
  PageName,
  type PopupAnchor,
  pagesMap,
  searchBarPopups,
} from "./popups";
export { SlimOnboardingCard } from "./SlimOnboardingCard";
export { useWalkthroughData } from "./useWalkthroughData";
export { WalkthroughPopup } from "./WalkthroughPopup";
export { WalkthroughPopupWrapper } from "./WalkthroughPopupWrapper";
export {
  CARD_SEEN_KEY,
  type CurrentTooltip,
  DEFAULT_TIMES_TO_SHOW,
  type DelaysConfig,
  JourneyStatus,
  POPUP_SEEN_KEY,
  type Tooltip,
  useCurrentTooltip,
  walkthroughManager,
} from "./walkthroughManager";
