export {
  type CostLine,
  type InternetService,
  internetTypes,
  LineType,
  type ServiceStatusDetails,
  serviceStatusTypes,
} from "./internetService";
export { noticeOf, replaceDates, type ServiceNotice } from "./notices";
export {
  selectInternetDetails,
  selectInternetInFocus,
  selectWBBData,
  setAccountServicesList,
  setSelectedInternetIndex,
} from "./state";
