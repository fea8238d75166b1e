export { CancelNavigationButton, cancelGoingBack, HeaderCloseButton, leaveFlow } from "./cancelButtons";
export { FLAT } from "./common";
export { getPreviousRoute } from "./getPreviousRoute";
export {
  flatBackground,
  plainBackground,
} from "./headerBackgrounds";
export {
  eulaPageOptionBuilder,
  mainPageOptionsBuilder,
} from "./homeBuilders";
export { screenOptionsBuilder } from "./screenOptionsBuilder";
