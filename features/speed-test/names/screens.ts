import type { SpeedTestResultParams, TestedDevice } from "./records";

export const SpeedTestStackScreenName = {
  SPEED_TEST_STACK_SCREEN: "speedTestStackScreen",
  SPEED_TEST_LANDER: "speedTestLander",
  SPEED_TEST_RESULT: "speedTestResult",
  SPEED_TEST_HISTORY: "speedTestHistory",
  SPEED_TEST_LOCATION_MODAL: "speedTestLocationModal",
} as const;

export const DeviceSpeedTestStackScreenName = {
  DEVICE_SPEED_TEST_STACK_SCREEN: "deviceSpeedTestStackScreen",
  DEVICE_SPEED_TEST_RUN: "deviceSpeedTestRun",
} as const;

export const GatewaySpeedTestStackScreenName = {
  GATEWAY_SPEED_TEST_STACK_SCREEN: "gatewaySpeedTestStackScreen",
  GATEWAY_SPEED_TEST_RUN: "gatewaySpeedTestRun",
} as const;

export const WIRELESS_DASHBOARD_DEVICE_SPEED_TEST_CARD = "WIRELESS_DASHBOARD_DEVICE_SPEED_TEST_CARD";

export interface SpeedTestParams {
  /** The phone's own connection is tested, instead of the home's internet. */
  isWireless?: boolean;
  ban?: string;
  /** The line that a wireless test is saved for. */
  phoneNumber?: string;
  /** Where the header's back arrow leads. */
  backNavigationScreen?: string;
  skipDeviceHistoryCall?: boolean;
  fromQSTWidget?: boolean;
  /** Go was tapped: a test runs. */
  goTap?: boolean;
}

export interface TestedLine {
  phoneNumber?: string;
  wirelessBan?: string;
}

export interface GatewayTestParams {
  ban?: string;
  /** Another value starts the test anew on a screen that is open already. */
  startedAt?: number;
}

declare module "@quarvel/frame/navigation/screens" {
  interface Screens {
    speedTestStackScreen: (SpeedTestParams & { screen?: "speedTestLander" | "speedTestHistory" }) | undefined;
    /** With the result of a gateway that was tested alone, the run is the phone's leg that it lacks. */
    speedTestLander: (SpeedTestParams & { testedGateway?: TestedDevice }) | undefined;
    speedTestHistory: SpeedTestParams | undefined;
    speedTestResult: (SpeedTestParams & Partial<SpeedTestResultParams>) | undefined;
    speedTestLocationModal: TestedLine | undefined;
    deviceSpeedTestStackScreen: TestedLine | undefined;
    deviceSpeedTestRun: undefined;
    gatewaySpeedTestStackScreen: GatewayTestParams | undefined;
    gatewaySpeedTestRun: undefined;
  }
}
