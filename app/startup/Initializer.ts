import { analyticsModule } from "@quarvel/core/analytics";
import { appConfig, deviceConfig } from "@quarvel/core/config";
import { EnvConfigManager } from "@quarvel/core/environment";
import { featureFlagsManager } from "@quarvel/core/flags";
import { logger, logSync, monitor, ReportedState } from "@quarvel/core/logger";
import { network } from "@quarvel/core/network";
import { QuantumMetricLibrary } from "@quarvel/core/session-replay";
import { kobrixService } from "@quarvel/frame/login/line-number";
import { loginStorage } from "@quarvel/frame/login/module";
import { nativeFlowNavigationHandler } from "@quarvel/frame/navigation/native-flow";
import { createRootNavigationProxy, navigation } from "@quarvel/frame/navigation/root";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { webService } from "@quarvel/frame/web/service";
import { BehaviorSubject } from "rxjs";
import {
  analyticsCallbacks,
  flagCallbacks,
  lineNumberCallback,
  nativeFlowCallbacks,
  networkCallbacks,
  webCallbacks,
} from "./callbacks";
import { featureModules, postNetworkModules, preNetworkModules, setupModule } from "./featureModules";
import { initStore } from "./initStore";
import { startModules } from "./modules";
import { startup$ } from "./startupState";

/** Brings the app up in stages; one instance for the life of the process. */
class AppInitializer {
  private readonly isAppFinishedInitialize = new BehaviorSubject(false);
  readonly isAppFinishedInitialize$ = this.isAppFinishedInitialize.asObservable();

  private isNetworkInitLaunched = false;
  private isNetworkInitCompleted = false;
  private initModulesPreNetworkComplete = false;
  private isPostNetworkLaunched = false;
  private started: Promise<void> | undefined;

  /** Asked for inside a render, which may be repeated: every call gets the one start. */
  initialize(): Promise<void> {
    this.started ??= this.runStages().catch((error) => {
      startup$.next("failed");
      throw error;
    });
    return this.started;
  }

  updateAppFinishedInitialize(): void {
    this.isAppFinishedInitialize.next(true);
    startup$.next("ready");
  }

  private async runStages(): Promise<void> {
    logger.info("initialize...");
    logSync("=> appConfig.init - START");
    await appConfig.init();
    logSync("=> appConfig.init - DONE");
    QuantumMetricLibrary.init();
    if (!appConfig.isStoreBuild) await EnvConfigManager.init();
    analyticsModule.init(analyticsCallbacks);
    logSync("=> PreFF modules init - START");
    await Promise.all([initStore(), this.initFFManager()]);
    monitor.sendTimeEvent("PRE_FF_MODULES_READY");
    this.guard("initPostFFModules", this.initPostFFModules());
  }

  private initFFManager(): Promise<void> {
    return featureFlagsManager.init({
      ...flagCallbacks,
      onCachedFlagsLoaded: () => this.guard("onCachedFlagsLoaded", this.onCachedFlagsLoaded()),
    });
  }

  /** The early road: flags kept on the device let the network start before the fresh ones arrive. */
  private async onCachedFlagsLoaded(): Promise<void> {
    logSync("=> onCachedFlagsLoaded");
    if (this.isNetworkInitLaunched) return;
    await this.initNetwork();
    this.guard("initModulesPostNetwork", this.initModulesPostNetwork());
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
    this.guard("initModulesPostNetwork", this.initModulesPostNetwork());
  }

  private async initNetwork(): Promise<void> {
    this.isNetworkInitLaunched = true;
    logSync("=> initNetwork - START");
    try {
      await network.init(networkCallbacks);
    } catch (error) {
      // The next road that needs the network may try again.
      this.isNetworkInitLaunched = false;
      throw error;
    }
    logSync("=> initNetwork - DONE");
    // Without a line number the app only knows less about a guest.
    await kobrixService
      .init(lineNumberCallback)
      .catch((error: unknown) => logger.error("kobrixService could not start", error));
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
    startModules({ deviceConfig, loginStorage });
    this.initNavigation();
    webService.init(webCallbacks);
    nativeFlowNavigationHandler.init(nativeFlowCallbacks);
    await this.initSetupScreens();
    startModules({ urlNavigationHandler, ...postNetworkModules() });
    monitor.sendTimeEvent("POST_FF_MODULES_READY");
    startModules(featureModules());
    logSync("=> updateAppFinishedInitialize");
    this.updateAppFinishedInitialize();
  }

  private initNavigation(): void {
    logger.reportState(ReportedState.QUANTUM_METRIC_SID, appConfig.quantumMetricSid);
    const isNavigationPackageSupported = featureFlagsManager.getFeatureFlag(
      "SVC_ENABLE_NAVIGATION_PACKAGE_SUPPORT",
    );
    logger.info("isNavigationPackageSupported", isNavigationPackageSupported);
    if (isNavigationPackageSupported) navigation.init();
    else navigation.init(createRootNavigationProxy);
  }

  private async initSetupScreens(): Promise<void> {
    try {
      await setupModule()?.init();
    } catch (error) {
      logger.error("setupScreensModule could not start", error);
    }
  }

  /** A stage that nobody waits for must not fail unseen: without it the gate would stay closed for good. */
  private guard(stage: string, work: Promise<void>): void {
    work.catch((error) => {
      logger.error(`${stage} failed`, error);
      if (!this.isAppFinishedInitialize.value) startup$.next("failed");
    });
  }
}

export const Initializer = new AppInitializer();
