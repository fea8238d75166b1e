/*
 * Holds the feature flags for three generations of the app's look, and one fixed value for each
 * experiment. The sets build on each other: the newest starts from the default flags, the middle
 * one switches some of those off, and the oldest switches off more on top. A flag switched off for
 * one generation is therefore off in the older one as well.
 */
import {
  defaultFeatureFlags,
  ExpAALAddOnUsersValues,
  ExpAATest,
  ExpAgnosticAbTestPdpValues,
  type ExperimentKey,
  ExpNotificationPermissionValues,
  type FeatureFlagKey,
  featureFlagsKeys,
} from "@quarvel/core/flags/keys";

/** The generations of the app's look, newest first. */
export type FlagSetName = "newest" | "new" | "legacy";

/**
 * Each flag needs a value here, so a set built by spreading another one stays complete.
 */
export type FlagSet = Record<FeatureFlagKey, boolean>;

/**
 * Typing the names as `FeatureFlagKey` makes a misspelt flag a compile error. The cast is needed
 * because `Object.fromEntries` forgets which keys it was given.
 */
const off = (...names: FeatureFlagKey[]) =>
  Object.fromEntries(names.map((name) => [name, false])) as Partial<FlagSet>;

/**
 * A flag without a default counts as off. The debug panel entry must come after the spread, or the
 * default would replace it; neither older set names it, so it stays true in all three.
 */
const newest = {
  ...Object.fromEntries(
    Object.values(featureFlagsKeys).map((name) => [name, defaultFeatureFlags[name] ?? false]),
  ),
  // Customers see no tools for testers.
  SVC_ACCR_ZIDARUDU_HIDE_DEBUG_PANEL: true,
} as FlagSet;

/** The dynamic home, and the tab set before the present one, with billing on the account tab. */
const beforeLanders: FlagSet = {
  ...newest,
  ...off(
    "SVC_DEVICE_SELECTION_WAL_SUPPORT",
    "SVC_ENABLE_ACCOUNT_LANDER",
    "SVC_ENABLE_ACTIVITY_LANDER",
    "SVC_ENABLE_AGNOSTIC_V2_ZIDARUDU",
    "SVC_ENABLE_HOME_DOMAIN",
    "SVC_ENABLE_SHOP_LANDER_V2",
    "SVC_ENABLE_TEMPORARY_PORT_IN_CARD",
    "SVC_ENABLE_ZIDARUDU_GLOBAL_HEADER",
    "SVC_ENABLE_ZIDARUDU_WEBVIEW",
    "SVC_ENABLE_ZIDARUDU_WEBVIEW_OVERLAY_CHAT",
    "SVC_MSDB_DEVICE_CARD_POST_MVP",
    "SVC_MSDB_OVERVIEW_GRAPH_CARD",
    "SVC_NEW_NOTIFICATIONS_SCREEN",
    "SVC_NEW_ORDER_CARD_V2_ZIDARUDU",
    "SVC_SHOW_ZIDARUDU_APP_FEEDBACK",
    "SVC_SUPPORT_MODIFY_CART",
    "SVC_USE_FIBER_BUYFLOW_FS",
    "SVC_WBB_BOOSTER_SELECT_DEFAULT_ADD_BOOSTER",
    "SVC_ZIDARUDU_TOAST",
  ),
};

/** The classic home and the first tab set, and guests see the sign-in alone. */
const legacy: FlagSet = {
  ...beforeLanders,
  ...off(
    "SVC_ACCP_USE_PUSH_MS",
    "SVC_BP_CLICK_TO_PAY_MODAL",
    "SVC_ENABLE_AGNOSTIC",
    "SVC_ENABLE_BYOD_FS_FLOW",
    "SVC_ENABLE_DYNAMIC_HOME",
    "SVC_ENABLE_FIND_STORE_FS",
    "SVC_ENABLE_NEW_BOTTOM_NAVIGATION",
    "SVC_ENABLE_NOTIFICATION_PREFERENCES_WITH_PUSH_MS",
    "SVC_ENABLE_VOVOVAVAZ_BILLING_ACCOUNT_TAB",
    "SVC_ENABLE_VOVOVAVAZ_BILLING_HOME_TAB",
    "SVC_ENABLE_VOVOVAVAZ_TAB_NAVIGATION",
    "SVC_ENABLE_WIRELESS_PLAN_PAGE_FS",
    "SVC_ENHANCED_DATA_USAGE_CARD",
    "SVC_FORCE_UPGRADE_NEW_FLOW",
    "SVC_PROFILE_OR_DEVICE_WIDGET_ENABLED",
    "SVC_SHOW_LAST_SEVEN_DAYS",
    "SVC_SLIM_SECURITY_CARD",
    "SVC_SPEED_TEST_EXTENDED_PHASE",
    "SVC_SPEED_TEST_GATEWAY_MODULE",
    "SVC_SPEED_TEST_OPTIMIZED_ANIMATIONS",
    "SVC_SUPPORT_CSI_WIFI_SUCCESS_V2",
    "SVC_SUPPORT_ENABLE_INTERNET_DEVICE_PAUSE",
    "SVC_SUPPORT_ENABLE_WIRELESS_DEVICE_PAUSE",
    "SVC_TRYQUARVEL_V2_ENABLED",
    "SVC_UNAUTHENTICATED_HOME_TAB",
    "SVC_USE_MSDB_WITH_SKELETON",
    "SVC_USE_NEW_SKELETON_SHOP_MAKEOVER",
    "SVC_VELORA_SHOW_REG_PRICE",
    "SVC_WBB_BOOSTER_SELECT_DEFAULT",
    "WLS_DATA_USAGE",
  ),
};

/**
 * For example, SVC_ENABLE_HOME_DOMAIN is off in `new` and `legacy`, while SVC_ENABLE_DYNAMIC_HOME
 * is forced off in `legacy` alone.
 */
export const flagSets: Record<FlagSetName, FlagSet> = { newest, new: beforeLanders, legacy };

/**
 * These values are the same whichever flag set is used, and the type asks for an entry for each
 * experiment.
 */
export const experiments: Record<ExperimentKey, string> = {
  EXP_ACCR_AA_TEST_WITH_TAMREL_EXPERIMENT_VALUE: ExpAATest.CONTROL,
  EXP_AAL_ADD_ON_USERS: ExpAALAddOnUsersValues.TREATMENT_A,
  EXP_AGNOSTIC_PDP: ExpAgnosticAbTestPdpValues.AGNOSTIC_PDP,
  EXP_NOTIFICATION_PERMISSION: ExpNotificationPermissionValues.CONTROL,
};
