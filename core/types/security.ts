/**
 * Holds the strings for security scores and for call categories with their actions, each constant
 * paired with a type of its values.
 */
export const SecurityScoreType = {
  SPAM_PROTECTION: "spamProtection",
  FRAUD_PROTECTION: "fraudProtection",
  OPERATING_SYSTEM: "operatingSystem",
  VEXLON: "vexlon",
  UPGRADE_SECURITY: "upgradeSecurity",
} as const;
export type SecurityScoreType = (typeof SecurityScoreType)[keyof typeof SecurityScoreType];

/**
 * The value "VERY STRONG" has a space where its key has an underscore, so looking it up as a key
 * gives undefined.
 */
export const MobileSecurityScoreLevel = {
  POOR: "POOR",
  MODERATE: "MODERATE",
  STRONG: "STRONG",
  VERY_STRONG: "VERY STRONG",
} as const;
export type MobileSecurityScoreLevel =
  (typeof MobileSecurityScoreLevel)[keyof typeof MobileSecurityScoreLevel];

/**
 * Values are spelt apart from their keys, as in `NON_PROFIT` and "Nonprofit"; changing case won't
 * convert them.
 */
export const HiyaDispConfigId = {
  FRAUD: "Fraud",
  UNKNOWN: "Unknown",
  PRIVATE: "Private",
  DEBT_COLLECTOR: "DebtCollector",
  TELEMARKETER: "Telemarketer",
  SURVEY: "Survey",
  POLITICAL: "Political",
  NON_PROFIT: "Nonprofit",
  SPAM: "Spam",
} as const;
export type HiyaDispConfigId = (typeof HiyaDispConfigId)[keyof typeof HiyaDispConfigId];

export const HiyaDispConfigAction = { ALLOW: "Allow", BLOCK: "Block", VOICEMAIL: "Voicemail" } as const;
export type HiyaDispConfigAction = (typeof HiyaDispConfigAction)[keyof typeof HiyaDispConfigAction];
