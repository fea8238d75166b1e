/*
 * Registers the wireless plan stack and the headers of its three pages once `init` is called;
 * importing the module registers nothing.
 */
import { WirelessDevicePlanDetailsScreens } from "@quarvel/frame/navigation/screen-names";
import { register } from "@quarvel/frame/register";
import { trevantOffersHeaderBuilder, wirelessPlanDetailsOptionsBuilder } from "./headers";
import { InstallmentsAndUpgradeDetailsScreens } from "./names";
import { title } from "./titles";

const { WIRELESS_PLAN_DETAILS_STACK, WIRELESS_PLAN_DETAILS_PAGE, WIRELESS_DEVICE_DETAILS_PAGE } =
  WirelessDevicePlanDetailsScreens;
const { DEVICE_TREVANT_OFFERS } = InstallmentsAndUpgradeDetailsScreens;

export const TrevantOffersModule = {
  init() {
    // `holds` names the same three pages that the stack declares, so the two lists have to change
    // together.
    register.screen(WIRELESS_PLAN_DETAILS_STACK, {
      at: ["root", "tabs"],
      // The dynamic import leaves the stack and its pages unloaded until `load` is called.
      load: () => import("./WirelessPlanDetailsStackScreen"),
      holds: [WIRELESS_PLAN_DETAILS_PAGE, WIRELESS_DEVICE_DETAILS_PAGE, DEVICE_TREVANT_OFFERS],
    });
    register.headers({
      // The title is looked up each time the header is built, not once during `init`.
      [WIRELESS_PLAN_DETAILS_PAGE]: () => wirelessPlanDetailsOptionsBuilder(title("deviceHubTitles.plan")),
      [WIRELESS_DEVICE_DETAILS_PAGE]: () =>
        wirelessPlanDetailsOptionsBuilder(title("deviceHubTitles.device")),
      [DEVICE_TREVANT_OFFERS]: trevantOffersHeaderBuilder,
    });
  },
};
