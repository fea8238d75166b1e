/*
 * Registers the speed test's screens, its link and its cards with the frame when init runs.
 * Screens and cards are given as loaders around dynamic imports, so their code is fetched on
 * demand. Names and skeletons are imported statically and are there from the start.
 */
import { NativeUrl } from "@quarvel/core/types";
import {
  DeviceSpeedTestStackScreenName as Device,
  GatewaySpeedTestStackScreenName as Gateway,
  SpeedTestStackScreenName as Names,
  WIRELESS_DASHBOARD_DEVICE_SPEED_TEST_CARD,
} from "@quarvel/features/speed-test/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { SupportCards } from "@quarvel/frame/pages/card-factory/names";
import { SlimCardSkeleton } from "@quarvel/frame/pages/card-factory/placeholders";
import { register } from "@quarvel/frame/register";

/**
 * The four screens share this import, and a loaded module is cached, so opening a second screen
 * does not fetch it again.
 */
const room = () => import("./index");
const cards = () => import("@quarvel/features/speed-test/entry-card");

const openWirelessTest = () => rootNavigation.navigate(Names.SPEED_TEST_STACK_SCREEN, { isWireless: true });

export default {
  init() {
    // The names in holds match the screens that the navigator in SpeedTestStackScreen declares, so
    // the two lists should change together.
    register.screen(Names.SPEED_TEST_STACK_SCREEN, {
      at: "root",
      load: () => room().then((all) => all.SpeedTestStackScreen),
      holds: [Names.SPEED_TEST_LANDER, Names.SPEED_TEST_RESULT, Names.SPEED_TEST_HISTORY],
    });
    register.screen(Device.DEVICE_SPEED_TEST_STACK_SCREEN, {
      at: "root",
      load: () => room().then((all) => all.DeviceSpeedTestStackScreen),
      holds: [Device.DEVICE_SPEED_TEST_RUN],
    });
    register.screen(Gateway.GATEWAY_SPEED_TEST_STACK_SCREEN, {
      at: "root",
      load: () => room().then((all) => all.GatewaySpeedTestStackScreen),
      holds: [Gateway.GATEWAY_SPEED_TEST_RUN],
    });
    register.screen(Names.SPEED_TEST_LOCATION_MODAL, {
      at: "root",
      load: () => room().then((all) => all.SpeedTestLocationModal),
      // The modal stands outside that navigator, so speedTestOptionsBuilder does not reach it and
      // its header is set here.
      header: () => ({
        title: "",
        headerShown: true,
        headerRightShown: false,
        headerBackButtonOptions: { labelVisible: false },
      }),
    });
    // The handler resolves to the function that opens the test and does not navigate itself; that
    // happens when the result is called.
    register.nativeUrl(NativeUrl.SPEED_TEST, async () => openWirelessTest);
    register.pageBuilderCard(
      WIRELESS_DASHBOARD_DEVICE_SPEED_TEST_CARD,
      () => cards().then((all) => all.WirelessDeviceSpeedtestCard),
      SlimCardSkeleton,
    );
    register.skeletonCard(
      SupportCards.WLS_SPEED_TEST_CARD,
      () => cards().then((all) => all.WLSSpeedTestCard),
      SlimCardSkeleton,
    );
  },
};
