/*
 * Registers the network page as a screen of the tabs. The titles are registered as soon as the
 * module loads, the screen when init runs, and the page's own code is fetched only when load is
 * called.
 */
import { registerTexts } from "@quarvel/core/i18n";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { InternetStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { register } from "@quarvel/frame/register";

/**
 * Merges into the shared Screens type, which gives the page's ScreenProps their parameters;
 * undefined allows opening it with none.
 */
declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    internetManageWifi: { ban?: string } | undefined;
  }
}

const title = registerTexts({ en: { wifiTitle: "Manage Network" }, es: { wifiTitle: "Administrar red" } });

const wifiOptionsBuilder = (): HeaderOptions => ({
  title: title("wifiTitle"),
  headerShown: true,
  headerBackButtonShown: true,
  headerBackButtonOptions: { labelVisible: false },
  headerRightShown: false,
});

export default {
  init() {
    register.screen(InternetStackScreenName.MANAGE_WIFI, {
      at: "tabs",
      load: () => import("./ManageWifiPage"),
      header: wifiOptionsBuilder,
    });
  },
};
