export {
  absoluteAddressOf,
  concatDomainToRelativeUrl,
  decodeURIIfNeeded,
  getSpanishSegment,
  SPANISH_PATH,
  withSpanishSegment,
} from "./address";
export { isCarrierAddress, isSafeForIdentity, leadsElsewhere, opensService, withoutQuery } from "./hosts";
export { resolveRedirectionType } from "./resolveRedirectionType";
