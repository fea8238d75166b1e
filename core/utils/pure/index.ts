export {
  asShortExpiry,
  isAmexCard,
  isSecurityCode,
  isValidCardNumber,
  securityCodeLength,
  withWholeMonth,
} from "./cardNumbers";
export {
  getErrorMessage,
  getErrorStatus,
  isClientErrorStatusCode,
  isFetchBaseQueryError,
  isNotThere,
  toErrorWithMessage,
} from "./errors";
export { evaluateExpression } from "./expressions";
export {
  BYTES_IN_KILOBYTE,
  convertToBytes,
  convertToUnit,
  fileSizeText,
  formatFileSize,
  type SizeUnit,
  sizeUnitOf,
  type UsageSize,
} from "./fileSize";
export { getFontSize, isFontScaleOverThreshold, MAX_FONT_SIZE_MULTIPLIER } from "./fontScale";
export {
  asScriptValue,
  escapeHtml,
  filterHtmlTags,
  hasTags,
  parseHtmlEntities,
  plainText,
  raiseNotes,
  replaceSupTagHtmlToSuperscript,
} from "./html";
export { centsToDecimal, type Dollars, formatCents, formatMoney, toCents, toDollars } from "./money";
export { getAtPath, getFilteredDataByKeys, getFilteredDataByPaths, setAtPath } from "./paths";
export {
  asPhoneDigits,
  dialledNumber,
  formatCtn,
  formatInputPhoneNumber,
  getFormattedUSPhoneNumber,
  getFormattedUSSubscriberPhoneNumber,
  isSameDevice,
  keptPhoneNumber,
  normalizePhone,
} from "./phoneNumbers";
export { IS_ANDROID, IS_IOS, IS_WEB } from "./platform";
export {
  generateUniqueId,
  getAsArray,
  getEnumKeyByValue,
  getMappedObject,
  getStrictGetterBuilder,
  getUniqueItems,
  isEmpty,
  isEqual,
  isRecord,
  omitProperties,
  smartMerge,
} from "./records";
export { delay, orReject, type ServiceResult, until, untilSuccess } from "./serviceResult";
export { createIdsMap, getGeneratedTestID, setTestID } from "./testIds";
export {
  capitalize,
  capitalizeSentence,
  createNickName,
  getDisplayName,
  isBlank,
  replaceBracketsWithValue,
  urlRegex,
  withPlainSigns,
} from "./texts";
export {
  type CalendarDay,
  getSecondsFromStartTime,
  isDateOlderThan,
  Tempo,
  type TempoDate,
  type TempoInput,
  TimeInMs,
} from "./time";
export { PartOfDay, parseMinuteOfDay, partOfDay } from "./timeOfDay";
export { base64Decoder, decodeJwtPayload, isJwtToken } from "./tokens";
export { isYes, sameWord } from "./words";
export { asPostalCode, asZipCode, isPostalCode } from "./zipCodes";
