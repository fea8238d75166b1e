/*
 * Shows whether a device is covered by the VPN and lets the customer switch it. A press runs
 * switchVpn through useSend: it posts the change, writes the answer to the store and refreshes the
 * lists, and the outcome then goes to the shared success and error handlers. At rest the switch
 * follows the device's record; during a sending it follows the local choice.
 */
import { useSend } from "@quarvel/core/sending";
import { useAppDispatch } from "@quarvel/core/store";
import { CommonCardContainer } from "@quarvel/features/home-network/cards";
import { postDeviceVPN, useTieredErrors } from "@quarvel/features/home-network/controls";
import {
  refreshDeviceAndProfileData,
  setMultipleNetworkDevices,
} from "@quarvel/features/home-network/household";
import type { NetworkDevice } from "@quarvel/features/home-network/names";
import { Text } from "@quarvel/ui/design-system/text";
import { Toggle } from "@quarvel/ui/design-system/toggle";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { useState } from "react";
import { View } from "react-native";
import { DeviceVPNCardTestIds as ids } from "./testIds";
import { text } from "./texts";

export function DeviceVPNCard({
  device: { macId, vpnProfileId, vpnLocation },
  ban,
}: {
  device: NetworkDevice;
  ban: string;
}) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { handleTieredError, handleApiSuccess } = useTieredErrors();
  // The profile id is the only sign of an active VPN, so clearing it in the store is what turns
  // the card off.
  const isOn = Boolean(vpnProfileId);
  // Its own memory, since the device's record changes before the sending has ended.
  const [chosen, setChosen] = useState(isOn);

  // Here isOn keeps the value it had when the press was handled, even after the store changes, so
  // the request and the update below agree on the direction. The result is returned on both paths
  // for useSend to judge.
  async function switchVpn() {
    setChosen(!isOn);
    const result = await postDeviceVPN(ban, macId, isOn ? "disable" : "enable");
    const [error, vpn] = result;
    // Leaves before the store is touched, so a failed change has nothing to undo there.
    if (error) return result;
    // Switching off yields two undefined values, and writing them clears the profile and its
    // location.
    const { vpnProfileId, vpnLocation } = isOn ? {} : vpn;
    // If switching on succeeds without a profile id in the answer, nothing is written, and the
    // refresh below has to bring the id.
    if (isOn || vpnProfileId)
      dispatch(setMultipleNetworkDevices({ macIds: [macId], ban, updates: { vpnProfileId, vpnLocation } }));
    // Only the lists are sure to name the profile, and the switch stands by it.
    await refreshDeviceAndProfileData();
    return result;
  }
  const { send, isSending } = useSend(switchVpn, {
    onSent: handleApiSuccess,
    tellFailure: (error) => handleTieredError(error),
  });

  // Used only while the VPN is on. A profile without a location gets the sentence that names none.
  const protection = vpnLocation
    ? text("devicePage.vpn.on", { location: vpnLocation })
    : text("devicePage.vpn.onSomewhere");
  return (
    <CommonCardContainer customContainerStyle={styles.card}>
      <View style={styles.heading}>
        <Text
          styleName="headingSmMedium"
          testID={ids.title}
          text={text("devicePage.vpn.title")}
          customStyle={styles.title}
        />
        {/* It moves at once, and springs back if the change fails. */}
        <Toggle
          accessibilityLabel={text("devicePage.vpn.title")}
          value={isSending ? chosen : isOn}
          onValueChange={() => send()}
        />
      </View>
      <Text
        styleName="bodySmRegular"
        testID={ids.description}
        text={isOn ? protection : text("devicePage.vpn.off")}
        customStyle={styles.description}
      />
    </CommonCardContainer>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  card: { gap: Space._2Xs },
  heading: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", justifyContent: "space-between" },
  title: { color: colors.textHeading },
  description: { color: colors.textBodySubtle },
}));
