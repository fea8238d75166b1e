export {
  headerPopups,
  PageName,
  type PopupAnchor,
  pagesMap,
  searchBarPopups,
} from "./popups";
export { SlimOnboardingCard, type SlimOnboardingCardProps } from "./SlimOnboardingCard";
export { useWalkthroughData } from "./useWalkthroughData";
export { WalkthroughPopup, type WalkthroughPopupProps } from "./WalkthroughPopup";
export { WalkthroughPopupWrapper, type WalkthroughPopupWrapperProps } from "./WalkthroughPopupWrapper";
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
