import {
  DeviceSpeedTestStackScreenName,
  GatewaySpeedTestStackScreenName,
  SpeedTestStackScreenName,
  type TestedLine,
} from "@quarvel/features/speed-test/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";

interface DeviceTestOpening extends TestedLine {
  /** The test takes the place of the screen in front. */
  replace?: boolean;
  /** Without the permission, a prompt for it comes first. */
  isLocationEnabled?: boolean;
}

/** The ways into the two tests that start by themselves. */
export const SpeedTestModule = {
  navigateToDeviceSpeedTest({ replace = false, isLocationEnabled = false, ...line }: DeviceTestOpening) {
    const screen = isLocationEnabled
      ? DeviceSpeedTestStackScreenName.DEVICE_SPEED_TEST_STACK_SCREEN
      : SpeedTestStackScreenName.SPEED_TEST_LOCATION_MODAL;
    if (replace) rootNavigation.replace(screen, line);
    else rootNavigation.navigate(screen, line);
  },

  navigateToGatewaySpeedTest({ ban }: { ban?: string }) {
    rootNavigation.navigate(GatewaySpeedTestStackScreenName.GATEWAY_SPEED_TEST_STACK_SCREEN, {
      ban,
      startedAt: Date.now(),
    });
  },
};
