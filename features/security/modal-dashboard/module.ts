/*
 * Registers the dashboard as a screen of the tabs, with its header. init has to run before
 * anything navigates there.
 */
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { SharedTabsScreensStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { register } from "@quarvel/frame/register";
import { title } from "./titles";

const msdbModalOptionsBuilder = (): HeaderOptions => ({
  title: title("msdbModalTitles.dashboard"),
  headerShown: true,
  headerBackButtonShown: true,
  headerBackButtonOptions: { labelVisible: false },
  headerRightShown: false,
});

export const MsdbModalModule = {
  init() {
    register.screen(SharedTabsScreensStackScreenName.MSDB_MODAL, {
      at: "tabs",
      // The dashboard's code is imported only when the screen is loaded, which keeps it out of the
      // start.
      load: () => import("./MsdbModalDashboard"),
      header: msdbModalOptionsBuilder,
    });
  },
};
