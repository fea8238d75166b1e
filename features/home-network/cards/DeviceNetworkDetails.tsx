import type { HardwareDevice, NetworkDevice } from "@quarvel/features/home-network/names";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { type IconName, MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { CommonCardContainer } from "./CommonCardContainer";
import { Divider } from "./Divider";
import { useDeviceLabels } from "./deviceLabels";
import {
  DeviceDetailsInfoTestIds,
  DeviceDetailsInfoMetaTestIds as metaIds,
  DeviceDetailsInfoRowTestIds as rowIds,
} from "./testIds";
import { text } from "./texts";

interface DeviceNetworkDetailsProps {
  /** A device, an extender or the gateway: what it does not tell is left out. */
  device: Partial<NetworkDevice & HardwareDevice>;
  customContainerStyle?: StyleProp<ViewStyle>;
}

export function DeviceNetworkDetails({ device, customContainerStyle }: DeviceNetworkDetailsProps) {
  const styles = useStyles();
  const labels = useDeviceLabels();
  // What a device that has left once had says nothing about it now.
  const link = device.online ? device : {};
  const rows = [
    {
      testID: rowIds.connectionPointRow,
      iconName: "Gateway",
      label: labels.connectedToLabel,
      value: link.connectionPoint,
    },
    {
      testID: rowIds.channelRow,
      iconName: "Wifi",
      label: text("homeNetworkCards.details.channel"),
      value: link.channel?.toString(),
    },
    { testID: rowIds.linkRateRow, iconName: "HighMeter", label: labels.linkRateLabel, value: link.linkSpeed },
  ] satisfies InfoRowProps[];
  const shownRows = rows.filter(({ label, value }) => label && value);
  const notes = [
    [
      text("homeNetworkCards.details.lastConnected"),
      device.online ? undefined : device.lastTimeConnectedFormatted,
    ],
    [text("homeNetworkCards.details.network"), link.connectedToSsid],
    [text("homeNetworkCards.details.model"), device.model],
    [text("homeNetworkCards.details.serialNumber"), device.serialNo],
    [labels.ipAddressText, device.ip],
    [labels.macAddressLabel, device.macId],
  ].filter(([label, value]) => label && value);
  if (!shownRows.length && !notes.length) return null;

  return (
    <CommonCardContainer customContainerStyle={customContainerStyle}>
      <View testID={DeviceDetailsInfoTestIds.container} style={styles.body}>
        <Text
          styleName="headingSmMedium"
          accessibilityRole="header"
          text={text("homeNetworkCards.details.title")}
          customStyle={styles.heading}
        />
        {shownRows.map((row) => (
          <DeviceDetailsInfoRow key={row.testID} {...row} />
        ))}
        {shownRows.length > 0 && notes.length > 0 && <Divider />}
        <View style={styles.notes}>
          {notes.map(([label, value]) => (
            <DeviceDetailsInfoMeta key={label} metaLabel={label} metaValue={value} />
          ))}
        </View>
      </View>
    </CommonCardContainer>
  );
}

interface InfoRowProps {
  label?: string;
  value?: string;
  iconName: IconName;
  testID: string;
}

function DeviceDetailsInfoRow({ label, value, iconName, testID }: InfoRowProps) {
  const styles = useStyles();
  return (
    <View testID={testID} accessible style={styles.row}>
      <MyQuarvelIconByName name={iconName} size={IconSize._MD} colorKey="iconNeutral" />
      <View style={styles.words}>
        <Text styleName="bodyBaseMedium" text={label} customStyle={styles.heading} />
        <Text styleName="bodySmRegular" text={value} customStyle={styles.heading} />
      </View>
    </View>
  );
}

function DeviceDetailsInfoMeta({ metaLabel, metaValue }: { metaLabel?: string; metaValue?: string }) {
  const styles = useStyles();
  return (
    <View testID={metaIds.container} accessible style={styles.note}>
      <Text
        testID={metaIds.label}
        styleName="bodyXsRegular"
        text={`${metaLabel} :`}
        customStyle={styles.subtle}
      />
      <Text testID={metaIds.value} styleName="bodyXsMedium" text={metaValue} customStyle={styles.value} />
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  body: { gap: Space.sm },
  heading: { color: colors.textHeading },
  subtle: { color: colors.textBodySubtle },
  row: { flexDirection: "row", alignItems: "center", gap: Space.sm },
  words: { flex: 1 },
  notes: { gap: Space.xs },
  note: { flexDirection: "row", flexWrap: "wrap", columnGap: Space._2Xs },
  value: { flexGrow: 1, flexShrink: 1, minWidth: "30%", color: colors.textBody },
}));
