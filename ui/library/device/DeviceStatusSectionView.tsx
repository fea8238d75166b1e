/*
 * Turns a device status into a coloured badge with a translated label and puts the description
 * below it. A status that is absent or unknown draws nothing, description included.
 */
import { Badge, type BadgeVariant } from "@quarvel/ui/library/badge";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import type { DeviceStatus } from "./deviceStatus";
import { translate } from "./texts";

/**
 * The `Record` type makes a new status fail to compile until it has a badge here. The table also
 * serves as the list of known statuses.
 */
const BADGE: Record<DeviceStatus, BadgeVariant> = {
  upgradeReady: "badgeFilledSuccess",
  turnInReady: "badgeFilledSuccess",
  suspended: "badgeFilledError",
  offerAvailable: "badgeFilledNewPromo",
  pendingActivation: "badgeFilledWarning",
};

type DeviceStatusSectionViewProps = {
  status?: DeviceStatus;
  /** What the state means for this device. */
  description?: string;
  customStyle?: StyleProp<ViewStyle>;
};

/** A device's state in a word, and in a sentence. */
export function DeviceStatusSectionView({ status, description, customStyle }: DeviceStatusSectionViewProps) {
  const { MEDIUM_EMPHASIS } = useColors();
  // Checks at run time what the type promises. `Object.hasOwn` ignores inherited names, so
  // "toString" would not pass as a status.
  if (!status || !Object.hasOwn(BADGE, status)) return null;
  return (
    <View style={[styles.section, customStyle]}>
      <Badge variant={BADGE[status]} text={translate(`deviceStatus.${status}`)} upperCase={false} />
      <TextWithStyle text={description} styleName="bodySmRegular" customStyle={{ color: MEDIUM_EMPHASIS }} />
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: Spacing["2XS"] } });
