/*
 * Starts the speed test, after checking whether this device is on the home Wi-Fi. A press of the
 * button looks up the phone's connection: without an obstacle the running page opens at once, and
 * with one a popup offers to go on with the gateway's part alone. Both ways end in the same
 * navigation, told apart by isGatewayOnly.
 */
import { useReportPageOnFocus } from "@quarvel/core/analytics";
import { OneButtonImageView } from "@quarvel/features/home-network/care";
import { DomivoStack, QUARVELConnectionState } from "@quarvel/features/home-network/names";
import { lookUpPhoneConnection } from "@quarvel/features/speed-test/device";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { getLocationPermissionStatus } from "@quarvel/frame/prompts/permissions";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { PopupModalContext } from "@quarvel/ui/library/popup";
import { NOTICE_PICTURE_SIZE } from "@quarvel/ui/page-pieces";
import { useContext, useState } from "react";
import { reportPage } from "./analytics";
import { text } from "./texts";

/** Why this device cannot be tested, if it cannot. Without the location a phone does not tell its Wi-Fi's name. */
async function findObstacle(ban: string) {
  const { state, serviceName } = await lookUpPhoneConnection(ban);
  if (state === QUARVELConnectionState.HOME_WIFI) return undefined;
  // An unknown Wi-Fi that did give its name is simply another network, so a missing permission is
  // considered only when the name is absent.
  const isUnnamed = state === QUARVELConnectionState.UNKNOWN_WIFI && !serviceName;
  // The permission is read for an unnamed Wi-Fi alone; other states give "OffNetwork" without it.
  // start() splices either word into its text keys, so both must match the keys in the texts.
  return isUnnamed && (await getLocationPermissionStatus()) !== "granted" ? "LocationDisabled" : "OffNetwork";
}

export function StartSpeedTest({ route, navigation }: ScreenProps<"domivoStartSpeedTest">) {
  const { toggleWarningModal } = useContext(PopupModalContext);
  const [isLookingUp, setIsLookingUp] = useState(false);
  useReportPageOnFocus(() => reportPage(DomivoStack.START_SPEED_TEST));

  const run = (isGatewayOnly: boolean) =>
    navigation.navigate(DomivoStack.SPEED_TEST, { ...route.params, isGatewayOnly });

  async function start() {
    setIsLookingUp(true);
    // The button is freed in finally, so that a lookup that throws does not leave it busy.
    const obstacle = await findObstacle(route.params?.ban ?? "").finally(() => setIsLookingUp(false));
    // The lookup takes time. An answer that comes after the customer has moved on must neither
    // navigate nor raise a popup over another page.
    if (!navigation.isFocused()) return;
    if (!obstacle) return run(false);
    toggleWarningModal({
      titleText: text(`webSpeedTest.start.deviceErrorModal${obstacle}Heading`),
      descriptionText: text(`webSpeedTest.start.deviceErrorModal${obstacle}Desc`),
      btnText: text("webSpeedTest.start.deviceErrorModalContinue"),
      secondBtnText: text("webSpeedTest.start.deviceErrorModalCancel"),
      onBtnPress: () => run(true),
    });
  }

  return (
    <OneButtonImageView
      renderIcon={<MyQuarvelPictograms.HighMeter size={NOTICE_PICTURE_SIZE} />}
      ban={route.params?.ban}
      title={text("webSpeedTest.start.title")}
      subtitle={text("webSpeedTest.start.text")}
      btnText={text("webSpeedTest.start.button")}
      onBtnPress={start}
      isBusy={isLookingUp}
    />
  );
}
