/*
 * Registers the gateway restart flow as a root screen whose code loads on demand, with the step
 * names it holds.
 */
import { DomivoStack, RESTART_ROUTER_SCREEN } from "@quarvel/features/home-network/names";
import { register } from "@quarvel/frame/register";

export default {
  init() {
    register.screen(RESTART_ROUTER_SCREEN, {
      at: "root",
      load: () => import("./restart-router/RestartRouterScreen"),
      holds: [DomivoStack.REBOOT_ROUTER, DomivoStack.REBOOT_PROCESS, DomivoStack.REBOOT_RESULT],
    });
  },
};
