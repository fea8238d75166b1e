export {
  absoluteAddressOf,
  concatDomainToRelativeUrl,
  decodeURIIfNeeded,
  getSpanishSegment,
  SPANISH_PATH,
  withSpanishSegment,
} from "./address";
export { isCarrierAddress, isSafeForIdentity, withoutQuery } from "./hosts";
export { resolveRedirectionType } from "./resolveRedirectionType";
