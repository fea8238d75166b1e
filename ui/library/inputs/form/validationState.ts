/** What the device validation service says of an IMEI or an EID. */
export const ValidationState = { VALID: "VALID", INVALID: "INVALID" } as const;

export type ValidationState = (typeof ValidationState)[keyof typeof ValidationState];
