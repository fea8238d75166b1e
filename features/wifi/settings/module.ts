/*
 * Registers the Wi-Fi settings page under the tabs once init runs; importing the module alone
 * registers nothing.
 */
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { register } from "@quarvel/frame/register";
import { ManageWifiScreenName } from "./names";

/** The title is one of the server's labels: the page sets it. */
const manageWifiOptionsBuilder = (): HeaderOptions => ({
  title: "",
  headerShown: true,
  headerBackButtonShown: true,
  headerBackButtonOptions: { labelVisible: false },
  headerRightShown: false,
});

export const ManageWifiModule = {
  init() {
    register.screen(ManageWifiScreenName.MANAGE_WIFI_SETTINGS, {
      at: "tabs",
      // Imported inside a function, so this module doesn't pull in the page's code until load is
      // called.
      load: () => import("./ManageWifiSettings"),
      header: manageWifiOptionsBuilder,
    });
  },
};
