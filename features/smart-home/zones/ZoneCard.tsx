import { DevicesIconType } from "@quarvel/features/home-network/cards";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { Button } from "@quarvel/ui/design-system/button";
import { CardContainer } from "@quarvel/ui/design-system/card";
import { IconSize, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { TessalyStackScreenName as Name } from "../names";
import { Words } from "../parts/Words";
import { changeRecordOf, sensitivityOf, type TessalyDevice, zoneNameOf } from "../smartHome";
import { text } from "../texts";
import { useChange } from "../useSmartHome";
import { TessalyDeviceRemoveConfirmationModal } from "./TessalyDeviceRemoveConfirmationModal";

interface ZoneProps {
  device: TessalyDevice;
}

/** A motion device and its zone, with all that can be done to it. */
export function ZoneCard({ device }: ZoneProps) {
  const [isAsking, setIsAsking] = useState(false);
  const { send, isSending } = useChange("motionDevices");

  function remove() {
    setIsAsking(false);
    send({ addWifiMotionDevices: [], removeWifiMotionDevices: [changeRecordOf(device)] });
  }

  return (
    <CardContainer>
      <View role="group" aria-label={zoneNameOf(device)} style={styles.card}>
        <TessalyZoneHeader device={device} />
        <TessalyDeviceHeader device={device} />
        <View style={styles.buttons}>
          <Button
            variant="secondary"
            size="small"
            label={text("tessaly.zones.test")}
            accessibilityLabel={`${text("tessaly.zones.test")}: ${zoneNameOf(device)}`}
            onPress={() => rootNavigation.navigate(Name.TEST_MOTION_ZONE, { macId: device.macId })}
          />
          <Button
            variant="frameless"
            size="small"
            label={text("tessaly.zones.remove")}
            accessibilityLabel={`${text("tessaly.zones.remove")}: ${zoneNameOf(device)}`}
            showSpinner={isSending}
            onPress={() => setIsAsking(true)}
          />
        </View>
      </View>
      <TessalyDeviceRemoveConfirmationModal
        visible={isAsking}
        onRemove={remove}
        onCancel={() => setIsAsking(false)}
      />
    </CardContainer>
  );
}

export function TessalyZoneHeader({ device }: ZoneProps) {
  const name = zoneNameOf(device);
  const location = device.locationName || text("tessaly.zones.noLocation");
  const sensitivity = text(`tessaly.zones.${sensitivityOf(device)}`);
  return (
    <View style={styles.row}>
      <Words
        title={name}
        titleStyle="headingSmBold"
        line={location === name ? sensitivity : `${location} · ${sensitivity}`}
      />
      <Pressable
        role="button"
        aria-label={text("tessaly.zones.edit", { name })}
        onPress={() => rootNavigation.navigate(Name.EDIT_MOTION_ZONE, { macId: device.macId })}
        style={styles.pencil}
      >
        <MyQuarvelIcons.Pencil size={IconSize._MD} colorKey="iconLink" />
      </Pressable>
    </View>
  );
}

export function TessalyDeviceHeader({ device: { name, type, status } }: ZoneProps) {
  const color = useColors("iconNeutral");
  return (
    <View style={styles.row}>
      <DevicesIconType
        deviceGroup={type}
        deviceIconColor={color}
        width={IconSize._LG}
        height={IconSize._LG}
      />
      <Words title={name} line={status || text("tessaly.deviceOnlineStatus")} lineColor="textSuccess" />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: Space.md, padding: Space.md },
  row: { flexDirection: "row", alignItems: "center", gap: Space.sm },
  buttons: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "space-between",
    gap: Space.xs,
  },
  pencil: { width: 44, height: 44, alignItems: "flex-end", justifyContent: "center" },
});
