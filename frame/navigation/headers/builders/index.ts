export {
  pdpInfoOptionsBuilder,
  specificationsOptionsBuilder,
  veloraBuyflowOptionsBuilder,
  wbbCheckoutOptionsBuilder,
  wbbConfirmationOptionsBuilder,
} from "./buyFlowBuilders";
export { CancelNavigationButton, cancelGoingBack, HeaderCloseButton, leaveFlow } from "./cancelButtons";
export { FLAT } from "./common";
export { getPreviousRoute } from "./getPreviousRoute";
export {
  flatBackground,
  plainBackground,
  WbbHeaderBackground,
} from "./headerBackgrounds";
export { PdpHeaderTitle } from "./headerTitles";
export {
  eulaPageOptionBuilder,
  mainPageOptionsBuilder,
} from "./homeBuilders";
export { screenOptionsBuilder } from "./screenOptionsBuilder";
