import {
  InternetDashboardCards as Cards,
  type InternetDashboardParams,
  InternetDashboardScreens,
  type RgExtenderDetailsParams,
} from "@quarvel/features/internet/names";
import { NativeUrl } from "@quarvel/frame/navigation/links";
import type { Nested } from "@quarvel/frame/navigation/screens";
import { SlimCardSkeleton } from "@quarvel/frame/pages/card-factory/placeholders";
import { lazyComponent, register } from "@quarvel/frame/register";

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    InternetDashboardStack:
      | InternetDashboardParams
      | Nested<
          | "InternetDashboardPage"
          | "InternetDashboardRgExtenderDetailsPage"
          | "DeviceDetailsPage"
          | "EditDeviceDetailsPage"
        >;
    InternetDashboardPage: InternetDashboardParams;
    InternetDashboardRgExtenderDetailsPage: RgExtenderDetailsParams;
  }
}

type Room = typeof import("./cards");
const card =
  <Name extends keyof Room>(name: Name) =>
  async () =>
    (await import("./cards"))[name];

export const InternetDashboardModule = {
  init() {
    register.screen(InternetDashboardScreens.INTERNET_DASHBOARD_STACK, {
      at: "tabs",
      // The cards come with the page: none of them is still to be fetched when its data is there.
      load: async () => (await Promise.all([import("./InternetDashboardStackScreen"), import("./cards")]))[0],
      holds: [
        InternetDashboardScreens.INTERNET_DASHBOARD_PAGE,
        InternetDashboardScreens.INTERNET_DASHBOARD_RG_EXTENDER_DETAILS_PAGE,
      ],
    });
    register.nativeUrl(NativeUrl.INTERNET_DASHBOARD_PAGE, () => import("./openDashboardLink"));

    const HeaderLoader = lazyComponent(card("DashboardHeaderCardLoader"));
    register.skeletonCard(
      Cards.INTERNET_DASHBOARD_HEADER_CARD,
      card("InternetDashboardHeaderCard"),
      HeaderLoader,
    );
    register.skeletonCard(
      Cards.INTERNET_DASHBOARD_USAGE_SPEED_CARD,
      card("InternetDashboardUsageSpeedCard"),
      SlimCardSkeleton,
    );
    register.skeletonCard(
      Cards.INTERNET_DASHBOARD_HARDWARE_CARD,
      card("InternetDashboardHardwareCard"),
      SlimCardSkeleton,
    );
    register.skeletonCard(
      Cards.INTERNET_DASHBOARD_CONNECTED_DEVICES_CARD,
      card("InternetDashboardConnectedDevicesCardAdapterV2"),
      SlimCardSkeleton,
    );
    register.skeletonCard(Cards.INTERNET_BACKUP_ACTIVATION_CARD, card("IBCardHolder"));
    register.skeletonCard(Cards.INTERNET_PLAN_SECTION, card("InternetPlanSection"));
  },
};

export const RgExtenderDetailsModule = {
  init() {
    register.pageBuilderCard(
      Cards.RG_EXTENDER_DETAILS_HEADER_CARD,
      card("RgExtenderDetailsHeaderCard"),
      SlimCardSkeleton,
    );
    register.pageBuilderCard(
      Cards.RG_EXTENDER_DEVICE_INFO_CARD,
      card("RgExtenderDeviceInfoCard"),
      SlimCardSkeleton,
    );
    register.pageBuilderCard(
      Cards.INTERNET_DASHBOARD_CONNECTED_DEVICES_CARD,
      card("InternetDashboardConnectedDevicesCardAdapterV3"),
      SlimCardSkeleton,
    );
  },
};
