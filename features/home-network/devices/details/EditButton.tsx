/*
 * Shows an edit button that opens the editor for the device in view. It needs its feature flag to
 * be on and an address to pass along, and takes its colour from the header's context.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { ConnectedDevicesScreens } from "@quarvel/features/home-network/names";
import { HeaderLookContext } from "@quarvel/frame/navigation/headers/app-header";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { Space } from "@quarvel/ui/design-system/tokens";
import { EditIcon } from "@quarvel/ui/icons/home-network";
import { useContext } from "react";
import { Pressable, StyleSheet } from "react-native";
import type { DeviceParams } from "../names";
import { text } from "../texts";

/** The pencil in the header of a device's details. */
export function EditButton({ deviceId, macId = deviceId, accountNumber, ban = accountNumber }: DeviceParams) {
  const { color } = useContext(HeaderLookContext);
  const isOffered = useFeatureFlagEnabled("SVC_SHOW_EDIT_DEVICE_DETAILS");
  // The params may carry deviceId and accountNumber in place of macId and ban. The defaults above
  // step in only where macId or ban is undefined, and the editor gets the same two names either
  // way.
  if (!isOffered || !macId) return null;
  return (
    <Pressable
      role="button"
      testID="internetDashboardHeader_editDevice"
      aria-label={text("homeDevices.edit")}
      style={styles.button}
      onPress={() =>
        rootNavigation.navigate(ConnectedDevicesScreens.EDIT_DEVICE_DETAILS_PAGE, { macId, ban })
      }
    >
      <EditIcon color={color} />
    </Pressable>
  );
}

/**
 * The press area stays 44 by 44, whatever the size of the icon.
 */
const styles = StyleSheet.create({
  button: { width: 44, height: 44, marginRight: Space.sm, alignItems: "center", justifyContent: "center" },
});
