/*
 * Registers the backup screens and the link that leads to them, tying a screen name to its place
 * in the navigation, its header and a loader. The pages sit behind dynamic imports, so their code
 * is fetched when a loader is called, not when init runs. Two generations stand side by side.
 */
import { IB_ACTIVATION_PAGE, InternetBackupStackScreenName } from "@quarvel/features/internet/names";
import { NativeUrl } from "@quarvel/frame/navigation/links";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { InternetStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { register } from "@quarvel/frame/register";
import {
  closedBy,
  ibActivateOptionsBuilder,
  ibManageSettingsOptionsBuilder,
  ibOptionsBuilder,
  toMainPage,
} from "./headers";

export const IBDeepLinkModule = {
  init() {
    const initialParams = { shouldHideTabBar: true };
    // Two enums share the member names IB_DETAILS_PAGE and IB_MANAGE_SETTINGS; the enum in front
    // decides between these pages and the older ones below.
    register.screen(InternetBackupStackScreenName.IB_DETAILS_PAGE, {
      at: ["root", "tabs"],
      load: () => import("./offer/IBDetailsPageV2"),
      header: ibOptionsBuilder,
      initialParams,
    });
    register.screen(InternetBackupStackScreenName.IB_MANAGE_SETTINGS, {
      at: ["root", "tabs"],
      load: () => import("./settings/IBManageSettingsV2"),
      header: ibOptionsBuilder,
      initialParams,
    });

    register.screen(InternetStackScreenName.IB_DETAILS_PAGE, {
      at: "root",
      load: () => import("./older/IBDetailsPage"),
      header: closedBy(() => rootNavigation.goBack()),
    });
    register.screen(IB_ACTIVATION_PAGE, {
      at: "root",
      load: () => import("./older/IBActivationPage"),
      header: ibActivateOptionsBuilder,
    });
    // Closes to the main page, not back, since the activation it follows is finished.
    register.screen(InternetStackScreenName.IB_ACTIVATION_CONFIRMATION, {
      at: "root",
      load: () => import("./older/IBActivationConfirmation"),
      header: closedBy(toMainPage),
    });
    register.screen(InternetStackScreenName.IB_MANAGE_SETTINGS, {
      at: "root",
      load: () => import("./older/IBManageSettings"),
      header: ibManageSettingsOptionsBuilder,
    });

    register.nativeUrl(NativeUrl.ADD_ANOTHER_BACKUP_DEVICE, () => import("./openBackupLink"));
  },
};
