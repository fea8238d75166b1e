/*
 * Shows a heading and the account's devices as a menu-style list. `rowOf` turns each device into
 * the row shape that `List` takes, so the component itself only supplies the title and an empty
 * list where no devices came.
 */
import { getDeviceIconUrl } from "@quarvel/core/utils/urls";
import { List, type ListRow } from "@quarvel/ui/design-system/list";
import { Text } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { DevicePlaceholder } from "../../DeviceItemImage";
import type { LockDevice } from "../../lock";
import type { DevicesData } from "../cardData";

export default function DevicesSectionDeviceListCard({ title, devices = [] }: DevicesData) {
  const color = useColors("textHeading");
  return (
    <View style={styles.section}>
      <Text
        accessibilityRole="header"
        styleName="uiHeadingSection"
        text={title}
        customStyle={[styles.title, { color }]}
      />
      <List variant="fullWidthMenu" data={devices.map(rowOf)} />
    </View>
  );
}

/**
 * `ctn` is both the row's id and its second line, so it should differ from device to device. The
 * names may be undefined and are passed on as they are. A picture without an address gets an empty
 * `uri`, with `DevicePlaceholder` as the fallback.
 */
const rowOf = ({ ctn, nickName, deviceName, imageUrl }: LockDevice): ListRow => ({
  id: ctn,
  data: {
    graphic: {
      imageProps: {
        uri: getDeviceIconUrl(imageUrl) ?? "",
        resizeMode: "contain",
        fallback: <DevicePlaceholder />,
      },
    },
    content: {
      items: [
        { inputType: "text", styleName: "headingXsMedium", text: nickName },
        { inputType: "text", styleName: "bodySmRegular", text: ctn },
        { inputType: "text", styleName: "bodySmRegular", text: deviceName },
      ],
    },
  },
});

const styles = StyleSheet.create({
  section: { gap: Space._2Xs, paddingTop: Space.lg },
  title: { marginHorizontal: Space.lg },
});
