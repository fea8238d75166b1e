/*
 * Lays out one hardware unit as a row of picture, name and status mark. The status and the restart
 * flag, which the row does not use itself, pass untouched to UnitStatus through the rest
 * parameter.
 */
import { Plate, Row } from "@quarvel/features/home-network/sections";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Image, StyleSheet } from "react-native";
import { UnitStatus, type UnitStatusProps } from "./UnitStatus";

interface NetworkHardwareDeviceProps extends UnitStatusProps {
  name: string;
  isRG?: boolean;
  iconUrl?: string;
  onPress?: () => void;
}

/** The row of a gateway or an extender. */
export function NetworkHardwareDevice({
  name,
  isRG,
  iconUrl,
  onPress,
  ...status
}: NetworkHardwareDeviceProps) {
  const picture = <NetworkHardwareImage isRG={isRG} iconUrl={iconUrl} />;
  return <Row picture={picture} title={name} mark={<UnitStatus {...status} />} onPress={onPress} />;
}

function NetworkHardwareImage({ isRG, iconUrl }: Pick<NetworkHardwareDeviceProps, "isRG" | "iconUrl">) {
  // An empty address counts as none, too, and falls back to the icon; without isRG that is the
  // extender's.
  if (!iconUrl) return <Plate iconName={isRG ? "Gateway" : "Extender"} />;
  return (
    <Plate>
      <Image source={{ uri: iconUrl }} resizeMode="contain" aria-hidden style={styles.image} />
    </Plate>
  );
}

const styles = StyleSheet.create({ image: { width: Space._2Xl, height: Space._2Xl } });
