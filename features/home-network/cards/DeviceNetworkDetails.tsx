/*
 * Turns a device record into a card of connection rows with icons and, below them, plain notes of
 * label and value. Both lists are built in full and then filtered, so an entry that lacks a label
 * or a value drops out. Connection facts are read through link, which is empty for an offline
 * device, while the model, serial number and addresses come from the device itself and stay.
 */
import type { HardwareDevice, NetworkDevice } from "@quarvel/features/home-network/names";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import type { ReactNode } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { bandOf, ChannelIconByFrequency } from "./ChannelIconByFrequency";
import { CommonCardContainer } from "./CommonCardContainer";
import { Divider } from "./Divider";
import { useDeviceLabels } from "./deviceLabels";
import {
  DeviceDetailsInfoTestIds,
  DeviceDetailsInfoMetaTestIds as metaIds,
  DeviceDetailsInfoRowTestIds as rowIds,
} from "./testIds";
import { text } from "./texts";

/**
 * The "as const" keeps colorKey a literal type, not a plain string, when this is spread into the
 * icons.
 */
const ICON = { size: IconSize._MD, colorKey: "iconNeutral" } as const;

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
  // Both are undefined for an offline device, which leaves the channel row without a value and so
  // filters it out.
  const { channel, frequency } = link;
  // The channel takes two forms: channel 36 with a known frequency reads "36 (", then the band
  // from bandOf and " GHz)"; without a frequency it is just "36".
  const rows = [
    {
      testID: rowIds.connectionPointRow,
      icon: <MyQuarvelIcons.Gateway {...ICON} />,
      label: labels.connectedToLabel,
      value: link.connectionPoint,
    },
    {
      testID: rowIds.channelRow,
      icon: frequency ? <ChannelIconByFrequency frequency={frequency} /> : <MyQuarvelIcons.Wifi {...ICON} />,
      label: text("homeNetworkCards.details.channel"),
      value: channel && frequency ? `${channel} (${bandOf(frequency)} GHz)` : channel?.toString(),
    },
    {
      testID: rowIds.linkRateRow,
      icon: <MyQuarvelIcons.HighMeter {...ICON} />,
      label: labels.linkRateLabel,
      value: link.linkSpeed,
    },
  ] satisfies InfoRowProps[];
  // A test for truthiness, so an empty text is dropped like a missing one.
  const shownRows = rows.filter(({ label, value }) => label && value);
  // The time of the last connection is the reverse of the other connection facts: it shows only
  // while the device is offline.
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
  // Keeps a heading from standing over an empty card. It comes after the hooks, which have to run
  // on every render.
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

/**
 * The label and value are optional because rows are typed before the filter; those that reach the
 * screen have both.
 */
interface InfoRowProps {
  label?: string;
  value?: string;
  icon: ReactNode;
  testID: string;
}

/**
 * Being accessible as a whole, the row is one stop for a screen reader, which gets label and value
 * together.
 */
function DeviceDetailsInfoRow({ label, value, icon, testID }: InfoRowProps) {
  const styles = useStyles();
  return (
    <View testID={testID} accessible style={styles.row}>
      {icon}
      <View style={styles.words}>
        <Text styleName="bodyBaseMedium" text={label} customStyle={styles.heading} />
        <Text styleName="bodySmRegular" text={value} customStyle={styles.heading} />
      </View>
    </View>
  );
}

/**
 * Every note carries the same test IDs, so they do not tell one note from another. The notes are
 * keyed by label, which means that labels shown together must differ.
 */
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

/**
 * A note wraps, so a value that does not fit beside its label moves to the next line and grows to
 * fill it.
 */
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
