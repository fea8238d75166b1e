export {
  addBrenlowBaseUrl,
  generateFullUrl,
  getDeviceIconUrl,
  getImageUrl,
  isValidImageSource,
  isValidUrl,
} from "./addresses";
export { isValidNewDeepLinkFormat, validateDeepLink } from "./deepLinks";
export { canOpenDeepUrl, deepLinkCallback, openPhone } from "./opening";
export {
  addDeferredToUrl,
  extractDomainFromUrl,
  getNormalizedUrlParams,
  getUrlParams,
  removeDeferredFromUrl,
  withQuery,
} from "./queries";
export { leadsToService, leadsWithin, plainAddress } from "./services";
export { isInDomain, isOnOriginOf, parseWebAddress } from "./webAddress";
