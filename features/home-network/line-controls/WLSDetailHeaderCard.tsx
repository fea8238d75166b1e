/*
 * Draws the head of a wireless line's page: picture, name, status, model and number, centred in a
 * column. The device comes from the card's `data` or from the card itself, and without one nothing
 * is drawn. `DetailStatus` fills the place under the name with a profile message, a badge or
 * nothing.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";
import { DevicePicture } from "@quarvel/features/wireless/hub-parts";
import type { CmsCard } from "@quarvel/frame/pages/card-factory/names";
import { Badge } from "@quarvel/ui/design-system/badge";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";

/**
 * Used for both width and height, so the picture is asked for as a square.
 */
const PICTURE_SIZE = 120;

/**
 * One shared map of test ids for the header and its status, so the two parts take their ids from
 * the same place.
 */
const WlsDeviceHeaderTestIds = createIdsMap(
  ["container", "deviceImage", "name", "deviceProfileMsg", "deviceStatus", "deviceModel", "lineNumber"],
  "WlsDeviceHeader",
);

/**
 * The fields are optional and passed on as they come; name, model and number keep their text
 * elements even when a value is missing.
 */
interface HeaderDevice {
  name?: string;
  model?: string;
  /** As it is shown. */
  lineNumber?: string;
  imageUrl?: string;
  /** Says that its profile has paused it; takes the place of the badge. */
  deviceProfileMsg?: string;
  /**
   * Text of the badge, shown when there is no profile message.
   */
  ribbonText?: string;
}

export interface DeviceHeaderData {
  device?: HeaderDevice;
}

export default function WLSDetailHeaderCard(card: CmsCard<DeviceHeaderData> & DeviceHeaderData) {
  // The styles hook runs before the check for a device, as React needs the same hooks whether or
  // not one is there.
  const styles = useStyles();
  const ids = WlsDeviceHeaderTestIds;
  // Looks at the card itself only when `data` is null or undefined; an empty `data` object is used
  // as it is and leads to no header.
  const { device } = card.data ?? card;
  if (!device) return null;
  return (
    <View testID={ids.container} style={styles.header}>
      <View testID={ids.deviceImage} style={styles.tint}>
        <DevicePicture uri={device.imageUrl} width={PICTURE_SIZE} height={PICTURE_SIZE} />
      </View>
      <Text
        testID={ids.name}
        accessibilityRole="header"
        styleName="headingXlBold"
        customStyle={styles.name}
        text={device.name}
      />
      <DetailStatus {...device} />
      <Text
        testID={ids.deviceModel}
        styleName="bodySmRegular"
        customStyle={styles.quiet}
        text={device.model}
      />
      <Text
        testID={ids.lineNumber}
        styleName="bodySmRegular"
        customStyle={styles.quiet}
        text={device.lineNumber}
      />
    </View>
  );
}

function DetailStatus({ deviceProfileMsg, ribbonText }: HeaderDevice) {
  const styles = useStyles();
  const ids = WlsDeviceHeaderTestIds;
  // Checked first, so with both a message and a ribbon text the message alone is shown. An empty
  // message falls through to the ribbon.
  if (deviceProfileMsg) {
    return (
      <Text
        testID={ids.deviceProfileMsg}
        styleName="bodyBaseMedium"
        customStyle={styles.quiet}
        text={deviceProfileMsg}
      />
    );
  }
  // Returns before the wrapping view, so no empty element stands between the name and the model.
  if (!ribbonText) return null;
  return (
    <View testID={ids.deviceStatus}>
      <Badge variation="status" upperCase={false} type="badgePrimaryActive" text={ribbonText} />
    </View>
  );
}

/**
 * Built from the current colours, which is why both components call it as a hook instead of
 * sharing a fixed style sheet.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  header: {
    alignItems: "center",
    gap: Space._3Xs,
    paddingHorizontal: Space.lg,
    paddingTop: Space.lg,
    paddingBottom: Space.xs,
  },
  tint: {
    padding: Space.md,
    marginBottom: Space.xs,
    borderRadius: BorderRadius._24,
    backgroundColor: colors.iconContainedBackplate,
  },
  name: { textAlign: "center" },
  quiet: { textAlign: "center", color: colors.textBodySubtle },
}));
