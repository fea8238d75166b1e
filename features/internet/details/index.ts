export {
  type InternetService,
  internetTypes,
  type ServiceStatusDetails,
  serviceStatusTypes,
} from "./internetService";
export { selectInternetDetails, setAccountServicesList, setSelectedInternetIndex } from "./state";
