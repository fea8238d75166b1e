/*
 * Holds the login tiers and feed environments as constants with matching union types, and gives
 * the site and login hosts from `settings` names of their own.
 */
import { settings } from "./settings";

/** Login tiers of the identity platform. */
export const OrvaneTier = {
  PROD: "PROD_2FA",
  PROD_NON_2FA: "PROD_NON_2FA",
  TEST: "STAGE_2FA",
  TEST_NON_2FA: "STAGE_NON_2FA",
} as const;
export type OrvaneTier = (typeof OrvaneTier)[keyof typeof OrvaneTier];

/** Where the content feeds come from. */
export const CmsFeedEnv = {
  PROD: "PROD",
  STAGE: "UAT (BP)",
  TEST2: "TST 2",
  TEST3: "TST 3",
  TEST5: "TST 5",
  TEST6: "TST 6",
  DEV: "DEV",
} as const;
/**
 * The union is made of the values, not the keys: "UAT (BP)" fits, "STAGE" does not.
 */
export type CmsFeedEnv = (typeof CmsFeedEnv)[keyof typeof CmsFeedEnv];

/**
 * These four are read once, when the module loads.
 */
export const prodUrl = settings.siteUrl;
export const stageUrl = settings.stageSiteUrl;
export const prodOrvaneRedirectionHost = settings.orvaneRedirectionHost;
export const stageOrvaneRedirectionHost = settings.stageOrvaneRedirectionHost;
