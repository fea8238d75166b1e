import { AppConfig, appConfig } from "@quarvel/core/config";
import { featureFlagsManager } from "@quarvel/core/flags";
import { mobileConfigManager } from "@quarvel/core/mobile-config";
import { mobileConfigModule } from "@quarvel/core/mobile-config/module";
import { storage } from "@quarvel/core/storage";
import { loginModule } from "@quarvel/frame/login/module";
import { registerScreenOptions } from "@quarvel/frame/navigation/headers/registry";
import {
  appNavigationManager,
  isHomeInFront,
  registerRootScreens,
  rootNavigation,
} from "@quarvel/frame/navigation/root";
import { MainStackScreenName } from "@quarvel/frame/navigation/screen-names";
import type { ScreenName } from "@quarvel/frame/navigation/screens";
import { onAppState } from "@quarvel/platform/app-state";
import { filter, first } from "rxjs";
import { UpgradeScreenName } from "./names";
import { forceUpgradeOptionsBuilder, upgradeScreens } from "./screens";
import { isOlderVersion } from "./versions";

/** Editors write "10.2" also as a number. */
function wantedVersions() {
  const { required, recommended } = mobileConfigManager.getConfigValue("appVersions");
  return { required: String(required ?? ""), recommended: String(recommended ?? "") };
}

const isOutdated = () => isOlderVersion(AppConfig.getAppVersion(), wantedVersions().required);

/** Where guests of the oldest generation arrive. */
const PAGE_WITHOUT_HOME = "signin" satisfies ScreenName;

const LAST_OFFERED_VERSION = "APP_UPDATE_LAST_OFFERED_VERSION";

/** Decides whether this version of the app may go on, and sends the customer to the right update screen. */
class AppUpdateManager {
  private isForced = false;

  init(): void {
    updateNavigation();
    loginModule.setConfig({ isDuringForceUpgradeFlow: this.isDuringForceUpgradeFlow });
    appConfig.mainScreenPresentedAfterLaunch$
      .pipe(filter(Boolean), first())
      .subscribe(() => void this.check());
  }

  isDuringForceUpgradeFlow = (): boolean => this.isForced;

  private async check(): Promise<void> {
    await mobileConfigModule.ready;
    const { recommended } = wantedVersions();
    if (isOutdated()) {
      this.forceUpdate();
    } else if (isOlderVersion(AppConfig.getAppVersion(), recommended)) {
      // Each version is offered once: whoever has said no has said it for this one.
      if ((await storage.getString(LAST_OFFERED_VERSION)) !== recommended) this.offerUpdate(recommended);
    }
  }

  /** By now the customer may have opened something, which the offer must not cover. */
  private offerUpdate(version: string): void {
    const offer = () => {
      if (!isHomeInFront() && rootNavigation.getCurrentRouteName() !== PAGE_WITHOUT_HOME) return;
      stopWaiting?.();
      void storage.set(LAST_OFFERED_VERSION, version);
      rootNavigation.navigate(UpgradeScreenName.SOFT_UPGRADE);
    };
    const stopWaiting = rootNavigation.addListener("state", offer);
    offer();
  }

  private forceUpdate(): void {
    this.isForced = true;
    const isNewFlow = featureFlagsManager.getFeatureFlag("SVC_FORCE_UPGRADE_NEW_FLOW");
    const page = isNewFlow ? UpgradeScreenName.FORCE_UPGRADE_PAGE : UpgradeScreenName.FORCE_UPGRADE;
    const showPage = () => {
      if (rootNavigation.getCurrentRouteName() !== page) rootNavigation.navigate(page);
    };
    // A link opens its page over this one, and the end of a session closes all pages.
    const stopShowing = rootNavigation.addListener("state", showPage);
    showPage();

    // Whoever raised the version by mistake takes it back, and nobody should have to end the app for that.
    const stopAsking = onAppState(async (state) => {
      if (state !== "active") return;
      await mobileConfigModule.init();
      if (!this.isForced || isOutdated()) return;
      this.isForced = false;
      stopAsking();
      stopShowing?.();
      rootNavigation.resetRoot({ index: 0, routes: [{ name: MainStackScreenName.MAIN_PAGE }] });
    });
  }
}

export const UpgradeManager = new AppUpdateManager();

export function updateNavigation(): void {
  registerScreenOptions(
    Object.fromEntries(upgradeScreens.map(({ name }) => [name, forceUpgradeOptionsBuilder])),
  );
  if (featureFlagsManager.getFeatureFlag("SVC_ENABLE_NAVIGATION_PACKAGE_SUPPORT"))
    appNavigationManager.rootStackManager?.addScreens(...upgradeScreens);
  else registerRootScreens(...upgradeScreens);
}
