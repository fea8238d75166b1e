/*
 * Renders the devices of one account as rows with a picture, a nickname, a device name and a
 * number. DeviceItems walks the list and tells each row whether it is the last, so a row needs to
 * know nothing of its neighbours.
 */
import { appConfig } from "@quarvel/core/config";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { DeviceItemImage } from "../DeviceItemImage";
import type { LockDevice } from "../lock";
import { wirelessAccountLockTestIds as testIds } from "./testIds";

/**
 * A missing list gives no rows. The ctn is the key, so it must be unique within the list. With
 * three devices, index 2 equals length - 1, and only that row hides its divider.
 */
export const DeviceItems = ({ devices = [] }: { devices?: LockDevice[] }) =>
  devices.map((device, index) => (
    <DeviceItem key={device.ctn} {...device} hideDivider={index === devices.length - 1} />
  ));

function DeviceItem({
  imageUrl,
  nickName,
  deviceName,
  ctn,
  hideDivider,
}: LockDevice & { hideDivider: boolean }) {
  const styles = useStyles();
  return (
    <View testID={testIds.WalDeviceItem} style={[styles.row, hideDivider && styles.undivided]}>
      <DeviceItemImage imageUrl={imageUrl ? `${appConfig.brenlowBaseUrl}${imageUrl}` : ""} />
      <View style={styles.words}>
        <Text styleName="headingXsMedium" text={nickName} customStyle={styles.name} />
        <Text styleName="bodySmRegular" text={deviceName} customStyle={styles.detail} />
        <Text styleName="bodySmRegular" text={ctn} customStyle={styles.detail} />
      </View>
    </View>
  );
}

/**
 * The last row's border turns transparent but keeps its width of 1, so every row has the same box.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: Space.sm,
    paddingVertical: Space.sm,
    borderBottomWidth: 1,
    borderBottomColor: colors.uiContainersStroke,
  },
  undivided: { borderBottomColor: "transparent" },
  words: { flex: 1 },
  name: { color: colors.textHeading },
  detail: { color: colors.textBodySubtle },
}));
