/** What the identity service has on record of the customer. */
export interface SearchIdentityAnswer {
  individualId?: string;
  customerId?: string;
  emailAddress?: string;
  primaryPhoneNumber?: string;
  phoneNumbers?: string[];
}

export interface RegisterIdentityAnswer {
  individualId?: string;
  customerId?: string;
}

/**
 * Serves twice: as values to compare an answer with and, through `keyof typeof`, as the type of
 * `appStatusMsg`. That type is built from the keys, so each key and its value must stay the same
 * text.
 */
export const GeneratePinAppStatusMsg = {
  SUCCESS: "SUCCESS",
  ERR_MAX_CODES_ACTIVE: "ERR_MAX_CODES_ACTIVE",
} as const;

export const ValidatePinAppStatusMsg = {
  SUCCESS: "SUCCESS",
  ERR_INCORRECT_CODE: "ERR_INCORRECT_CODE",
  ERR_ACCOUNT_LOCKOUT: "ERR_ACCOUNT_LOCKOUT",
} as const;

export interface GeneratePinAnswer {
  appStatusMsg?: keyof typeof GeneratePinAppStatusMsg;
}

export interface ValidatePinAnswer {
  appStatusMsg?: keyof typeof ValidatePinAppStatusMsg;
}
