import {
  deviceGroupTextReplace,
  isCellular,
  messageWithWarning,
  resumeDeviceGroups,
} from "@quarvel/features/device-groups/actions";
import type { Group } from "@quarvel/features/device-groups/names";
import { PauseDurationModal, usePause } from "@quarvel/features/home-network/controls";
import { spokenName } from "@quarvel/features/home-network/household";
import { PauseType } from "@quarvel/features/home-network/names";
import { LoadingIndicator } from "@quarvel/ui/design-system/animation";
import { IconSize } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { Pressable, StyleSheet } from "react-native";
import { DeviceTestIds } from "../testIds";
import type { DeviceProps } from "./deviceParts";

export function DeviceAction({
  device,
  labels,
  ban,
  pausedGroup,
}: DeviceProps & { ban: string; pausedGroup?: Group }) {
  const { id, status } = device;
  const { isPaused, isBusy, toggle, modal } = usePause({
    pauseType: isCellular(device) ? PauseType.CELLULAR : PauseType.DEVICE,
    id,
    ban,
    status,
    // Such as the resume of a device whose profile is paused.
    tellsOfRefusal: true,
  });

  function onPress() {
    if (!isPaused || !pausedGroup) return toggle();
    // Resumed alone it would stay paused. While the gateway is away no group shows that could be resumed.
    messageWithWarning(
      deviceGroupTextReplace(pausedGroup.name, labels.pausedByGroupTitle),
      labels.pausedByGroupDesc,
      { linkText: labels.resumeGroup, onLinkPress: () => resumeDeviceGroups(pausedGroup) },
    );
  }

  return (
    <>
      <Pressable
        testID={DeviceTestIds.actionIconBtn}
        role="button"
        aria-label={`${(isPaused ? labels.a11YResumeDevice : labels.a11YPauseDevice) ?? ""} ${spokenName(device)}`}
        disabled={isBusy}
        onPress={onPress}
        style={styles.button}
      >
        {isBusy ? (
          <LoadingIndicator size={IconSize._LG} />
        ) : (
          <MyQuarvelIconByName
            name={isPaused ? "PlayCircle" : "PauseFilled"}
            size={IconSize._LG}
            colorKey="uiButtonsPrimaryBg"
          />
        )}
      </Pressable>
      <PauseDurationModal {...modal} />
    </>
  );
}

const styles = StyleSheet.create({
  button: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
});
