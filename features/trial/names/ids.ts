/** What a registration says of the phone. */
export const ImeiType = { NON_SA_DEVICE: "S6", SA_DEVICE: "6A" } as const;
/**
 * The union of the values, "S6" | "6A", not of the key names. Sharing the constant's name lets one
 * import serve as both value and type.
 */
export type ImeiType = (typeof ImeiType)[keyof typeof ImeiType];

/**
 * The feed's `modals` record is keyed by these values, so an id added here makes an entry for it
 * compulsory wherever that record is built.
 */
export const EligibilityModals = {
  MAKE_ME_INELIGIBLE_MODAL: "makeMeIneligibleModal",
  WHY_DO_NEED_PROFILE_MODAL: "whyDoNeedProfileModal",
  HOW_TRIAL_WORK_MY_PHONE_MODAL: "howTrialWorkMyPhoneModal",
  ELIGIBLE_PHONES_FOR_TRY_QUARVEL_TRIAL: "eligiblePhonesForTryQuarvelTrial",
} as const;
export type EligibilityModalId = (typeof EligibilityModals)[keyof typeof EligibilityModals];

/**
 * A how-to item's `id` is limited to these values, so another string there does not compile.
 */
export const TryQuarvelHowToModals = {
  SWITCH_NETWORK_MODAL: "switchNetworkModal",
  TEXT_TRIAL_NUMBER_MODAL: "textTrialNumberModal",
  CALL_TRIAL_NUMBER_MODAL: "callTrialNumberModal",
  GET_MOST_OF_YOUR_TRIAL_MODAL: "getMostOfYourTrialModal",
} as const;
export type HowToModalId = (typeof TryQuarvelHowToModals)[keyof typeof TryQuarvelHowToModals];

export const SectionId = { CONTACT_INFO: "contactInfo", ADDRESS: "address" } as const;

/**
 * The values, not the upper-case keys, are what a form field carries as its id: `ZIP` stands for
 * "zip".
 */
export const InputFieldId = {
  FULL_NAME: "fullName",
  PHONE_NUMBER: "phoneNumber",
  EMAIL: "emailAddress",
  ADDRESS1: "addressLine1",
  ADDRESS2: "addressLine2",
  CITY: "city",
  STATE: "state",
  ZIP: "zip",
  OTHER: "",
} as const;

/** The dashboard's cards. */
export const TrialCardName = {
  USAGE: "TRY_QUARVEL_USAGE_CARD",
  LICENSE_AGREEMENT: "TRY_QUARVEL_LICENSE_AGREEMENT_CARD",
  TIPS: "TRY_QUARVEL_TIPS_CARD",
  MAIN: "TRY_QUARVEL_MAIN_TRIAL_CARD",
  HOW_TO: "TRY_QUARVEL_HOW_TO_CARD",
  SECURITY: "TRY_QUARVEL_SECURITY_CARD",
  BYOD: "TRY_QUARVEL_BYOD_CARD",
  FAQ: "TRY_QUARVEL_FAQ_CARD",
  INVITE_OTHERS: "TRY_QUARVEL_INVITE_OTHERS_CARD",
  SEE_PLAN: "TRY_QUARVEL_SEE_PLAN_CARD",
} as const;

/** The dashboard, in the server's words. */
export const TRIAL_DASHBOARD_PAGE = "try-quarvel-dashboard-skeleton";
