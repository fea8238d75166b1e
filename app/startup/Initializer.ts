import { analyticsModule } from "@quarvel/core/analytics";
import { appConfig, deviceConfig, Live } from "@quarvel/core/config";
import { EnvConfigManager } from "@quarvel/core/environment";
import { featureFlagsManager } from "@quarvel/core/flags";
import { logger, logSync, monitor } from "@quarvel/core/logger";
import { network } from "@quarvel/core/network";
import { QuantumMetricLibrary } from "@quarvel/core/session-replay";
import { pushModule } from "@quarvel/features/notifications/push/module";
import { kobrixService } from "@quarvel/frame/login/line-number";
import { handleIvrPushFlow, loginStorage } from "@quarvel/frame/login/module";
import { nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { webService } from "@quarvel/frame/web/service";
import { isWeb } from "@quarvel/platform/device";
import { keepListsDrawing } from "@quarvel/platform/lists";
import { deleteChosenFiles } from "@quarvel/platform/own-files";
import { setupScreensModule } from "../setup";
import {
  analyticsCallbacks,
  flagCallbacks,
  lineNumberCallback,
  nativeFlowCallbacks,
  networkCallbacks,
  webCallbacks,
} from "./callbacks";
import { featureModules, postNetworkModules, preNetworkModules } from "./featureModules";
import { initNavigation } from "./initNavigation";
import { initStore } from "./initStore";
import { startModules } from "./startModules";

type StartupState = "starting" | "ready" | "failed";

/**
 * Brings the app up in stages. The network starts as soon as flags of the last launch are found on the device,
 * without them once the fresh ones are there; the stage that needs both waits for the later one.
 */
export class AppInitializer {
  private readonly state = new Live<StartupState>("starting");
  private started: Promise<void> | undefined;
  private isNetworkInitLaunched = false;
  private isNetworkInitCompleted = false;
  private initModulesPreNetworkComplete = false;
  private isPostNetworkLaunched = false;

  readonly useStartupState = this.state.useValue;

  get currentState(): StartupState {
    return this.state.value;
  }

  /** Asked for inside a render, which may be repeated: every call gets the one start. */
  initialize(): Promise<void> {
    this.started ??= this.run().catch((error) => {
      this.state.value = "failed";
      throw error;
    });
    return this.started;
  }

  private async run(): Promise<void> {
    logger.info("initialize...");
    logSync("=> appConfig.init - START");
    await appConfig.init();
    logSync("=> appConfig.init - DONE");
    QuantumMetricLibrary.init();
    if (!appConfig.isStoreBuild) await EnvConfigManager.init();
    logSync("=> PreFF modules init - START");
    const store = initStore();
    const flags = this.initFFManager();
    startModules({ analyticsModule: { init: () => analyticsModule.init(analyticsCallbacks, flags) } });
    await Promise.all([store, flags]);
    monitor.sendTimeEvent("PRE_FF_MODULES_READY");
    this.runStage("initPostFFModules", () => this.initPostFFModules());
  }

  private initFFManager(): Promise<void> {
    return featureFlagsManager.init({
      ...flagCallbacks,
      onCachedFlagsLoaded: () => this.runStage("onCachedFlagsLoaded", () => this.onCachedFlagsLoaded()),
    });
  }

  private async onCachedFlagsLoaded(): Promise<void> {
    logSync("=> onCachedFlagsLoaded");
    if (this.isNetworkInitLaunched) return;
    await this.initNetwork();
    await this.initModulesPostNetwork();
  }

  private async initPostFFModules(): Promise<void> {
    logSync("=> initPostFFModules - START");
    logger.setConfig({
      isReportStatesToCrashlyticsEnabled: featureFlagsManager.getFeatureFlag(
        "SVC_ENABLE_CRASHLYTICS_STATE_REPORTS",
      ),
    });
    logSync("initModulesPreNetwork - START");
    startModules(preNetworkModules());
    logSync("initModulesPreNetwork - DONE");
    if (!this.isNetworkInitLaunched) await this.initNetwork();
    this.initModulesPreNetworkComplete = true;
    await this.initModulesPostNetwork();
  }

  private async initNetwork(): Promise<void> {
    this.isNetworkInitLaunched = true;
    logSync("=> initNetwork - START");
    await network.init(networkCallbacks).catch((error) => {
      logger.error("network could not start, trying again", error);
      return network.init(networkCallbacks);
    });
    logSync("=> initNetwork - DONE");
    const lineNumber = kobrixService.init(lineNumberCallback);
    // Only on mobile data can the first requests gain by the number.
    if (!isWeb) await lineNumber;
    logSync("=> initKobrix - DONE");
    this.isNetworkInitCompleted = true;
  }

  private async initModulesPostNetwork(): Promise<void> {
    if (!this.isNetworkInitCompleted || !this.initModulesPreNetworkComplete) {
      logSync(
        "initModulesPostNetwork - SKIPPED - waiting for network, FF and preNetwork modules to be ready." +
          `isNetworkInitCompleted ${this.isNetworkInitCompleted}, initModulesPreNetworkComplete: ${this.initModulesPreNetworkComplete}`,
      );
      return;
    }
    if (this.isPostNetworkLaunched) return;
    this.isPostNetworkLaunched = true;

    logSync("initModulesPostNetwork - START");
    startModules({ pushModule, deviceConfig, loginStorage, chosenFiles: { init: deleteChosenFiles } });
    keepListsDrawing();
    initNavigation();
    webService.init(webCallbacks);
    nativeFlowNavigationHandler.init(nativeFlowCallbacks);
    // It decides what is shown first.
    await startModules({ setupScreensModule });
    startModules({ urlNavigationHandler });
    void handleIvrPushFlow();
    startModules(postNetworkModules());
    monitor.sendTimeEvent("POST_FF_MODULES_READY");
    startModules(featureModules());
    logSync("=> updateAppFinishedInitialize");
    this.updateAppFinishedInitialize();
  }

  private updateAppFinishedInitialize(): void {
    this.state.value = "ready";
  }

  /** Nobody waits for these stages: unseen, a failure would keep the launch picture up for good. */
  private runStage(name: string, stage: () => Promise<void>): void {
    stage().catch((error) => {
      logger.error(`${name} failed`, error);
      if (this.state.value === "starting") this.state.value = "failed";
    });
  }
}

export const Initializer = new AppInitializer();
