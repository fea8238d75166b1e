/*
 * Registers the plan feature's screen, links and cards through functions that import the code only
 * when called, so that registering stays light. The stack holds both screens and is registered by
 * DevicePlanOverviewModule alone. The link of DevicePlanDetailsModule opens that same stack, so it
 * depends on the other module's init as well.
 */
import { NativeUrl } from "@quarvel/core/types";
import * as names from "@quarvel/features/wireless/names";
import { templateRegistry } from "@quarvel/frame/pages/page-builder/registry";
import { register } from "@quarvel/frame/register";

const { DEVICE_PLAN_OVERVIEW_STACK, DEVICE_PLAN_OVERVIEW_MAIN_SCREEN, DEVICE_PLAN_DETAILS_SCREEN } =
  names.DevicePlanOverviewScreens;

/**
 * Brings in the cards and the stack together, while `links` stays apart so that a link handler can
 * load without them.
 */
const room = () => import("./index");
const links = () => import("./links");

/**
 * Waits for the cards before it hands over the stack; if preparing them fails, loading the stack
 * fails too. The details card is among them because its screen lives in this stack, although the
 * other module registers it.
 */
async function loadStack() {
  await templateRegistry.prepareCards([
    names.DEVICE_PLAN_OVERVIEW_CARD,
    names.WIRELESS_PLAN_COST_DETAILS_CARD,
    names.DEVICE_PLAN_DETAILS_CARD,
  ]);
  return (await room()).DevicePlanOverviewStackScreen;
}

export const DevicePlanOverviewModule = {
  init() {
    register.screen(DEVICE_PLAN_OVERVIEW_STACK, {
      at: ["root", "tabs"],
      load: loadStack,
      holds: [DEVICE_PLAN_OVERVIEW_MAIN_SCREEN, DEVICE_PLAN_DETAILS_SCREEN],
    });
    register.nativeUrl(NativeUrl.DEVICE_PLAN_OVERVIEW_PAGE, () =>
      links().then((all) => all.openPlanOverview),
    );
    register.pageBuilderCard(names.DEVICE_PLAN_OVERVIEW_CARD, () =>
      room().then((all) => all.DevicePlanOverviewCard),
    );
    register.pageBuilderCard(names.WIRELESS_PLAN_COST_DETAILS_CARD, () =>
      room().then((all) => all.DevicePlanOverviewCostDetailsCard),
    );
  },
};

export const DevicePlanDetailsModule = {
  init() {
    register.nativeUrl(NativeUrl.DEVICE_PLAN_DETAILS_PAGE, () => links().then((all) => all.openPlanDetails));
    register.pageBuilderCard(names.DEVICE_PLAN_DETAILS_CARD, () =>
      room().then((all) => all.DevicePlanDetailsCard),
    );
  },
};
