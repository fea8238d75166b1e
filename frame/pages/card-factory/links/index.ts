export { cardFactoryTestIds } from "./cardFactoryTestIds";
export {
  broadbandMfeRedirect,
  SLIM_WIRELINE_HOME_PHONE_CARD,
  SlimCardHandleClick,
  slimCardHandleDeepLinkClick,
} from "./cardPresses";
export { getLinkForDestLink } from "./getLinkForDestLink";
export { PressableConditional } from "./PressableConditional";
export { sendClickImpression } from "./sendClickImpression";
