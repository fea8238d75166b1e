/** How an IMEI is shown. */
export const IMEI_MASK = "99 999999 999999 9";
export const IMEI_CODE_LENGTH = 15;
export const EID_CODE_LENGTH = 32;

/** Characters of a whole IMEI as it is shown. */
export const IMEI_LENGTH = IMEI_MASK.length;

export const digitsOf = (text: string): string => text.replace(/\D/g, "");

/** Groups a whole IMEI; a part of one keeps its bare digits, so that the cursor does not jump while one types. */
export const getMaskedIMEI = (text: string): string =>
  digitsOf(text).replace(/^(\d{2})(\d{6})(\d{6})(\d)/, "$1 $2 $3 $4");

export interface DeviceIdKind {
  digits: number;
  /** As the field shows what was typed, pasted or scanned. */
  show: (text: string) => string;
}

export const IMEI: DeviceIdKind = {
  digits: IMEI_CODE_LENGTH,
  // Grouped first: a pasted one may hold dashes, and would lose its end.
  show: (text) => getMaskedIMEI(text).slice(0, IMEI_LENGTH),
};

export const EID: DeviceIdKind = {
  digits: EID_CODE_LENGTH,
  show: (text) => digitsOf(text).slice(0, EID_CODE_LENGTH),
};
