/** The steps of the gateway's restart, and of the older speed test. */
export const DomivoStack = {
  REBOOT_ROUTER: "domivoRebootRouter",
  REBOOT_PROCESS: "domivoRebootProcess",
  REBOOT_RESULT: "domivoRebootResult",
  START_SPEED_TEST: "domivoStartSpeedTest",
  SPEED_TEST: "domivoSpeedTest",
  SPEED_TEST_RESULTS: "domivoSpeedTestResults",
} as const;

/** The two flows that hold those steps. Both take `{ ban }`. */
export const RESTART_ROUTER_SCREEN = "RestartRouterScreen";
export const SPEED_TEST_SCREEN = "SpeedTestScreen";

export const DevicesStackScreenName = {
  PREVIOUSLY_CONNECTED_SCREEN: "PreviouslyConnectedScreen",
  EXTENDER_DETAILS: "ExtenderDetailsPage",
} as const;
