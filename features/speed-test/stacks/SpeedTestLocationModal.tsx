/*
 * Explains the request for the location and lets the user go on or go back. Going on reports the
 * click and hands the permission helper a callback that opens the device test. The line to test
 * comes from this modal's own route params and is passed through unchanged. The component keeps no
 * state, so both handlers can live outside it.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { handleSpeedTestRequestLocationPermission } from "@quarvel/features/speed-test/device";
import { RunningTitle, SpeedTestPage } from "@quarvel/features/speed-test/dial";
import type { TestedLine } from "@quarvel/features/speed-test/names";
import { SpeedTestModule } from "@quarvel/features/speed-test/navigation";
import { speedTestClick, useSpeedTestPageLoad } from "@quarvel/features/speed-test/state";
import { text } from "@quarvel/features/speed-test/texts";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Button } from "@quarvel/ui/design-system/button";
import { BorderRadius, getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { View } from "react-native";

/**
 * The route may come without params, hence the default: phoneNumber and wirelessBan are then
 * undefined, and the test is opened without a line.
 */
function onAllowLocationPress(line: TestedLine = {}) {
  AnalyticsManager.sendRNLinkClick(speedTestClick("Allow_Location", "device"));
  const { phoneNumber, wirelessBan } = line;
  // With replace the test is to take this modal's place, so that going back from it does not land
  // on the explanation again. isLocationEnabled is fixed to true, so this callback fits only the
  // case where the location was granted.
  const openTest = () =>
    SpeedTestModule.navigateToDeviceSpeedTest({
      phoneNumber,
      wirelessBan,
      replace: true,
      isLocationEnabled: true,
    });
  // Just the first callback is supplied, so this screen adds no handling through the second. The
  // promise is deliberately not awaited, as nothing after it depends on the outcome.
  void handleSpeedTestRequestLocationPermission(openTest, undefined, false);
}

const onCancelHandler = () =>
  rootNavigation.goBack({ linkClickData: speedTestClick("Location_Close", "location") });

/** Says why the device test wants the location, before the system asks. */
export function SpeedTestLocationModal({ route }: ScreenProps<"speedTestLocationModal">) {
  const styles = useStyles();
  useSpeedTestPageLoad("Speed Test Location", "location");
  return (
    <SpeedTestPage>
      <View style={styles.picture}>
        <MyQuarvelPictograms.PinpointArea size={Space._7Xl} />
      </View>
      <RunningTitle
        header={text("speedTest.location.title")}
        description={text("speedTest.location.description")}
      />
      <View style={styles.buttons}>
        <Button label={text("speedTest.location.allow")} onPress={() => onAllowLocationPress(route.params)} />
        <Button variant="secondary" label={text("speedTest.location.cancel")} onPress={onCancelHandler} />
      </View>
    </SpeedTestPage>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  picture: {
    alignItems: "center",
    paddingVertical: Space._5Xl,
    borderRadius: BorderRadius._24,
    backgroundColor: colors.uiRibbonBackgroundBlue,
  },
  buttons: { gap: Space.sm },
}));
