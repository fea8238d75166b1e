/*
 * Names the testers' screens, tells the app's navigation types about them and opens them through
 * the root navigation. A call passes a value of DebugScreenNames to navigateToDebug, which
 * addresses the stack first and the screen inside it second.
 */
import { rootNavigation } from "@quarvel/frame/navigation/root";
import type { Nested } from "@quarvel/frame/navigation/screens";

/**
 * Screens below repeats this text as a key, so the two have to change together.
 */
export const DEBUG_STACK_NAME = "DEBUG_STACK_NAME";

/** The testers' screens, all in one stack that no store build has. */
export const DebugScreenNames = {
  CONFIG: "CONFIG",
  RUNTIME: "RUNTIME",
  FEATURE_FLAGS: "FEATURE_FLAGS",
  EXPERIMENTS: "EXPERIMENTS",
  WEB_VIEW_URL_ENTRY: "WEB_VIEW_URL_ENTRY",
  REAL_TIME_UPDATE: "REAL_TIME_UPDATE",
  DEBUG_CONSOLE: "DEBUG_CONSOLE",
  DEEP_LINK_DB: "DEEP_LINK_DB",
  TRY_QUARVEL: "TRY_QUARVEL",
  NETWORK_MAP_RECOMMENDATION: "NETWORK_MAP_RECOMMENDATION",
  DEFERRED_LINK: "DEFERRED_LINK",
  KOBRIX_VIEW: "KOBRIX_VIEW",
  PA: "PERSONAL_ASSISTANT",
  DEBUG_APIS: "DEBUG_APIS",
  USE_MOCK_KOBRIX_CTN: "USE_MOCK_KOBRIX_CTN",
  MESSAGE_CENTER: "MESSAGE_CENTER",
} as const;
/**
 * Made from the values, not the keys: PA contributes "PERSONAL_ASSISTANT".
 */
export type DebugScreenName = (typeof DebugScreenNames)[keyof typeof DebugScreenNames];

/**
 * Declaration merging adds these entries to the shared Screens interface. A new debug screen needs
 * its value here as well as in DebugScreenNames.
 */
declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    /**
     * Undefined is allowed too, so the stack can be opened without naming a screen.
     */
    DEBUG_STACK_NAME: Nested<DebugScreenName> | undefined;
    CONFIG: undefined;
    RUNTIME: undefined;
    FEATURE_FLAGS: undefined;
    EXPERIMENTS: undefined;
    WEB_VIEW_URL_ENTRY: undefined;
    REAL_TIME_UPDATE: undefined;
    DEBUG_CONSOLE: undefined;
    DEEP_LINK_DB: undefined;
    TRY_QUARVEL: undefined;
    NETWORK_MAP_RECOMMENDATION: undefined;
    DEFERRED_LINK: undefined;
    KOBRIX_VIEW: undefined;
    PERSONAL_ASSISTANT: undefined;
    DEBUG_APIS: undefined;
    USE_MOCK_KOBRIX_CTN: undefined;
    MESSAGE_CENTER: undefined;
  }
}

/**
 * The screen travels as a parameter of the stack, because it is nested there and not a route of
 * the root.
 */
export const navigateToDebug = (screen: DebugScreenName) =>
  rootNavigation.navigate(DEBUG_STACK_NAME, { screen });

export const navigateToDebugConfig = () => navigateToDebug(DebugScreenNames.CONFIG);
export const navigateToDebugRuntime = () => navigateToDebug(DebugScreenNames.RUNTIME);
