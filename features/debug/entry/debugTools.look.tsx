import { appConfig } from "@quarvel/core/config";
import type { DebugScreenName } from "@quarvel/features/debug/navigation";
import { renderScreen, type Scenes } from "@quarvel/testing/screens";

const scene = (screen: DebugScreenName) => () => {
  appConfig.runtimeDebugEnabled = false;
  return renderScreen("DEBUG_STACK_NAME", { params: { screen }, customer: "jane" });
};

export default {
  config: scene("CONFIG"),
  runtime: scene("RUNTIME"),
  flags: scene("FEATURE_FLAGS"),
  experiments: scene("EXPERIMENTS"),
  update: scene("REAL_TIME_UPDATE"),
  trial: scene("TRY_QUARVEL"),
  webView: scene("WEB_VIEW_URL_ENTRY"),
  apis: scene("DEBUG_APIS"),
  coverageMap: scene("NETWORK_MAP_RECOMMENDATION"),
  mockNumber: scene("USE_MOCK_KOBRIX_CTN"),
  log: scene("DEBUG_CONSOLE"),
} satisfies Scenes;
