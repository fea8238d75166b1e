/*
 * Registers the upgrade's links, flows and screen when init runs. The code behind them is imported
 * on first use, so registering stays cheap at the start. Links and flows share openUpgrade but use
 * different functions of it, as they bring their data in different shapes.
 */
import { NATIVE_FLOW_ID, NativeUrl } from "@quarvel/core/types";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { register } from "@quarvel/frame/register";
import { title } from "./titles";

/**
 * Later calls get the module that is already loaded.
 */
const entry = () => import("./openUpgrade");

const header = (): HeaderOptions => ({
  title: title("upgradeTitles.entry"),
  headerShown: true,
  canGoBack: true,
  headerBackButtonOptions: { labelVisible: false },
  headerButtonsOptions: { hideAllButtons: true },
});

/** All ways into the upgrade of a line's phone. */
export const DeviceUpgradeModule = {
  init() {
    const openLink = () => entry().then((file) => file.onUrlNavigate);
    register.nativeUrl(NativeUrl.UPGRADE_DEVICE, openLink);
    register.nativeUrl(NativeUrl.AGNOSTIC_INTENT_DEVICE_SELECTION, openLink);
    const openFlow = () => entry().then((file) => file.onNavigate);
    register.nativeFlow(NATIVE_FLOW_ID.nativeDeviceUpgrade, openFlow);
    register.nativeFlow(NATIVE_FLOW_ID.nativeDeviceUpgradeSelectionPage, openFlow);
    register.screen("deviceUpgrade", {
      at: "root",
      // The page is a separate import, so opening a link does not load it yet.
      load: () => import("./DeviceUpgradeModalPage").then((file) => file.DeviceUpgradeModalPage),
      header,
    });
  },
};
