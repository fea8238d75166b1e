/*
 * Registers the speed test's screen at the root, its code imported only when load is called, with
 * its three inner pages.
 */
import { DomivoStack, SPEED_TEST_SCREEN } from "@quarvel/features/home-network/names";
import { register } from "@quarvel/frame/register";

export default {
  init() {
    register.screen(SPEED_TEST_SCREEN, {
      at: "root",
      load: () => import("./SpeedTestScreen"),
      holds: [DomivoStack.START_SPEED_TEST, DomivoStack.SPEED_TEST, DomivoStack.SPEED_TEST_RESULTS],
    });
  },
};
