export {
  concatDomainToRelativeUrl,
  decodeURIIfNeeded,
  getSpanishSegment,
  SPANISH_PATH,
  withSpanishSegment,
} from "./address";
export { isCarrierAddress, isSafeForIdentity, parseUrl, withoutQuery } from "./hosts";
export { resolveRedirectionType } from "./resolveRedirectionType";
