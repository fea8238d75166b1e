import { AnalyticsManager } from "@quarvel/core/analytics";
import { appConfig, settings } from "@quarvel/core/config";
import { experimentsKeys, featureFlagsManager } from "@quarvel/core/flags";
import { logger, logSync, monitor } from "@quarvel/core/logger";
import { store } from "@quarvel/core/store";
import { useIsFirstRender, useUpdateEffect } from "@quarvel/core/utils/hooks";
import { AppCover } from "@quarvel/platform/app-cover";
import { allowHostStandIn, SignInWindow } from "@quarvel/platform/host";
import { Provider } from "react-redux";
import { Initializer } from "../startup";
import { AppInitStatus } from "./AppInitStatus";
import { CrashBoundary } from "./CrashBoundary";
import { LottieAnimation } from "./LottieAnimation";

interface InitWrapperProps {
  /** Where nobody says, as in the generated projects, every release counts as a store build. */
  isStoreBuild?: boolean;
}

/** The root component: starts the app once and holds the screens back until it is up. */
export function InitWrapper({ isStoreBuild = !__DEV__ }: InitWrapperProps) {
  logSync("App initialization");
  if (useIsFirstRender()) startApp();
  useUpdateEffect(() => logger.error("Duplicate App initialization !!!"));
  // Start-up has only come to its first wait by now: every step that asks for this flag sees the host's value.
  appConfig.isStoreBuild = isStoreBuild;
  if (!isStoreBuild) allowHostStandIn(settings.siteUrl);

  return (
    <>
      <Provider store={store}>
        <CrashBoundary>
          <AppInitStatus />
        </CrashBoundary>
      </Provider>
      <SignInWindow />
      <LottieAnimation />
      <AppCover />
    </>
  );
}

function startApp() {
  monitor.sendTimeEvent("START_APP_RUNTIME");
  logger.info("App initializing...");
  Initializer.initialize().then(
    () =>
      AnalyticsManager.sendRNImpression({
        componentName: "Permission_ABC_Test",
        slotOrder: 1,
        contentSystem: "Static",
        componentOrder: 1,
        contentFriendlyName: featureFlagsManager.getExperiment(experimentsKeys.EXP_NOTIFICATION_PERMISSION),
      }),
    (error) => logger.error(`Error occurred in app init ${error}`),
  );
}
