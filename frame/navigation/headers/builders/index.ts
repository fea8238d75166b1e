export {
  pdpInfoOptionsBuilder,
  specificationsOptionsBuilder,
  veloraBuyflowOptionsBuilder,
  wbbCheckoutOptionsBuilder,
  wbbConfirmationOptionsBuilder,
} from "./buyFlowBuilders";
export { CancelNavigationButton, cancelGoingBack, HeaderCloseButton, leaveFlow } from "./cancelButtons";
export { FLAT } from "./common";
export { flagAtFirstUse } from "./flagAtFirstUse";
export { getPreviousRoute } from "./getPreviousRoute";
export {
  ApptInfoHeaderBackground,
  DetailPageHeaderBackground,
  flatBackground,
  plainBackground,
  WbbHeaderBackground,
} from "./headerBackgrounds";
export { PdpHeaderTitle } from "./headerTitles";
export {
  eulaPageOptionBuilder,
  internetHubOptions,
  mainPageOptionsBuilder,
  profileOptionsBuilder,
} from "./homeBuilders";
export { screenOptionsBuilder } from "./screenOptionsBuilder";
export {
  apptInfoHeaderOptions,
  caseDetailsHeaderOptions,
  caseListHeaderOptions,
  detailPageOptionsBuilder,
  scheduleApptHeaderOptions,
} from "./supportBuilders";
