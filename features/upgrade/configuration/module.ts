/*
 * Registers the three root screens of the upgrade's configuration, each with a header title and a
 * component that is imported on demand. Nothing is registered until init is called.
 */
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { register } from "@quarvel/frame/register";
import { title } from "./titles";

/**
 * Gives back a function, so the title is looked up when the header is built and not at
 * registration.
 */
const headerWith = (name: Parameters<typeof title>[0]) => (): HeaderOptions => ({
  title: title(name),
  headerShown: true,
  canGoBack: true,
  headerBackButtonOptions: { labelVisible: false },
  headerButtonsOptions: { hideAllButtons: true },
});

export default {
  init() {
    register.screen("ChooseNewDevice", {
      at: "root",
      load: () => import("./choose/ChooseNewDevice").then((file) => file.ChooseNewDevice),
      header: headerWith("upgradeConfigurationTitles.newPhone"),
    });
    register.screen("DeviceDetails", {
      at: "root",
      load: () => import("./details/DeviceDetails").then((file) => file.DeviceDetails),
      header: headerWith("upgradeConfigurationTitles.details"),
    });
    register.screen("LegalDetailsPage", {
      at: "root",
      load: () => import("./legal/LegalDetailsPage").then((file) => file.LegalDetailsPage),
      header: headerWith("upgradeConfigurationTitles.legal"),
    });
  },
};
