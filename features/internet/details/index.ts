export {
  type CostLine,
  type InternetService,
  internetTypes,
  LineType,
  type ServiceStatusDetails,
  serviceStatusTypes,
} from "./internetService";
export { noticeOf, replaceDates } from "./notices";
export {
  selectInternetDetails,
  selectInternetInFocus,
  selectWBBData,
  setAccountServicesList,
  setSelectedInternetIndex,
} from "./state";
