/**
 * Lists configuration keys as literal strings, so a misspelt one fails to compile where the type
 * is required.
 */
export const MobileConfigurationKey = {
  VELORA_PLANS_URL: "veloraPlansUrl",
  FIBER_PLANS_URL: "fiberPlansUrl",
  HTML_WRAPPER: "htmlWrapper",
  FEATURE_FLAGS_CONTROLLER: "featureFlagsController",
} as const;
export type MobileConfigurationKey = (typeof MobileConfigurationKey)[keyof typeof MobileConfigurationKey];
