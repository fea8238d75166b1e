import { type DebugScreenName, DebugScreenNames as Names } from "@quarvel/features/debug/navigation";

/** In the order in which the runtime screen lists them. */
export const debugTitles: Record<DebugScreenName, string> = {
  [Names.CONFIG]: "Configuration",
  [Names.RUNTIME]: "Runtime tools",
  [Names.FEATURE_FLAGS]: "Feature flags",
  [Names.EXPERIMENTS]: "Experiments",
  [Names.REAL_TIME_UPDATE]: "Real-time update",
  [Names.TRY_QUARVEL]: "Trial",
  [Names.WEB_VIEW_URL_ENTRY]: "Web view",
  [Names.DEEP_LINK_DB]: "Deep links",
  [Names.DEFERRED_LINK]: "Deferred link",
  [Names.DEBUG_APIS]: "Debug APIs",
  [Names.KOBRIX_VIEW]: "Device number",
  [Names.USE_MOCK_KOBRIX_CTN]: "Mock device number",
  [Names.NETWORK_MAP_RECOMMENDATION]: "Coverage map",
  [Names.PA]: "Call assistant",
  [Names.MESSAGE_CENTER]: "Messages",
  [Names.DEBUG_CONSOLE]: "Debug console",
};
