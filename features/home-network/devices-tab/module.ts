/*
 * Makes the devices area known to the app: `init` registers its tab stacks, its screens with their
 * headers, and the cards of its pages. Stacks, screens and cards are handed over as loaders with
 * dynamic imports, so their code is not pulled in along with this module. Navigation and card
 * lists refer to them by the names registered here, so `init` must have run before they are used.
 */
import { DevicesStackScreenName } from "@quarvel/features/home-network/names";
import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { registerScreenParent } from "@quarvel/frame/navigation/root";
import {
  InternetStackScreenName,
  MainStackScreenName,
  NavigationTabs,
  SupportStackScreenName,
} from "@quarvel/frame/navigation/screen-names";
import { lazyComponent } from "@quarvel/frame/navigation/screen-registry";
import { SupportCards } from "@quarvel/frame/pages/card-factory/names";
import { register } from "@quarvel/frame/register";
import { DevicesCards } from "./names";
import { title } from "./titles";

/**
 * Returns a function and not the options themselves, so the title is looked up when the header is
 * asked for and not while `init` runs.
 */
const headed = (key: Parameters<typeof title>[0]) => (): HeaderOptions => ({
  title: title(key),
  headerShown: true,
  headerBackButtonShown: true,
  headerBackButtonOptions: { labelVisible: false },
  headerRightShown: false,
});

/**
 * Shared by the extender page and the hardware card. The import is resolved once, so the second
 * caller gets the module already loaded.
 */
const hardware = () => import("@quarvel/features/home-network/hardware");

export const devicesModule = {
  init() {
    register.tabStack("devices", () => import("./DevicesTabLander"));
    register.tabStack("profiles", () => import("./ProfilesTabLander"));
    // The two calls share NavigationTabs.DEVICES and so link three names into one chain, from
    // MAIN_PAGE to DEVICES_MAIN.
    registerScreenParent(MainStackScreenName.MAIN_PAGE, NavigationTabs.DEVICES);
    registerScreenParent(NavigationTabs.DEVICES, SupportStackScreenName.DEVICES_MAIN);

    register.screen(SupportStackScreenName.INTERNET_MULTI_BAN, {
      at: "tabs",
      // This module offers its component as a named export, so it is picked out here. Pages
      // imported without a `then` have to be default exports.
      load: () => import("@quarvel/features/home-network/lander").then((room) => room.InternetMultibanLander),
      header: headed("devicesTitles.internet"),
    });
    register.screen(InternetStackScreenName.MY_DEVICES, {
      at: "tabs",
      load: () => import("./lists/MyDevicesPage"),
      header: headed("devicesTitles.myDevices"),
    });
    register.screen(DevicesStackScreenName.PREVIOUSLY_CONNECTED_SCREEN, {
      at: "tabs",
      load: () => import("./lists/PreviouslyConnectedScreen"),
      header: headed("devicesTitles.previous"),
    });
    register.screen(DevicesStackScreenName.EXTENDER_DETAILS, {
      at: "tabs",
      load: () => hardware().then((room) => room.ExtenderDetailsPage),
      header: headed("devicesTitles.extender"),
    });

    // Created once, so that the four cards below share a single component while they load.
    const Placeholder = lazyComponent(() => import("./cards/CardSkeleton"));
    register.skeletonCard(
      DevicesCards.HARDWARE,
      () => hardware().then((room) => room.NetworkHardwareCard),
      Placeholder,
    );
    register.skeletonCard(DevicesCards.CONNECTED, () => import("./cards/ConnectedDevicesCard"), Placeholder);
    register.skeletonCard(DevicesCards.CELLULAR, () => import("./cards/CellularDevicesCard"), Placeholder);
    register.skeletonCard(DevicesCards.PROFILES, () => import("./cards/ProfilesCard"), Placeholder);
    register.skeletonCard(SupportCards.SUPPORT_FOOTER_CARD, () =>
      import("@quarvel/features/home-network/support-cards").then((room) => room.SupportFooterCard),
    );
  },
};
