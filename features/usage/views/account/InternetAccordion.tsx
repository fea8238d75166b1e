/*
 * Shows a home's usage as one open accordion, with a row set for each type of device. The list's
 * length decides the content: with devices, AccountDataUsageList states the share of the busiest
 * ones and then lists the types; without, a message says why there is nothing.
 */
import { convertToBytes, formatFileSize } from "@quarvel/core/utils/pure";
import {
  buildDeviceTypesFromDeviceList,
  getUsagePercentage,
  type InternetUsageFilterData,
  largestFirst,
  sumOf,
  toInitCaps,
} from "@quarvel/features/usage/calculations";
import { Text } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { DataUsageEmpty } from "../parts/DataUsageEmpty";
import { DeviceSetAccordion } from "../parts/DeviceSetAccordion";
import { text } from "../texts";
import { en } from "../texts.en";
import { UsageAccordion } from "./UsageAccordion";

const BUSIEST_DEVICES = 3;

/**
 * Asks for an own key, so a type that matches something inherited, such as "toString", isn't taken
 * for a known one.
 */
const isNamed = (type: string): type is keyof typeof en.dataUsage.deviceTypes =>
  Object.hasOwn(en.dataUsage.deviceTypes, type);

/**
 * A type without a text of its own is shown by its raw name in initial capitals.
 */
const nameOfType = (type: string) =>
  isNamed(type) ? text(`dataUsage.deviceTypes.${type}`) : toInitCaps(type);

/** A home's usage by the type of device. */
export function InternetAccordion({
  filter,
  onPress,
}: {
  filter?: InternetUsageFilterData;
  onPress(): void;
}) {
  // A filter that has no device list at all gets the message about bills. An empty list, or no
  // filter, means no usage in the range.
  const emptyLabel = filter && !filter.deviceList ? "noDevicesForBills" : "noUsageForTimeframeLabel";
  return (
    <UsageAccordion
      icon="PhonePlans"
      header={text("dataUsage.dataActivity")}
      subHeader={<Text styleName="bodySmRegular" text={text("dataUsage.byDeviceType")} />}
      expanded
      isFlush
      onPress={onPress}
    >
      {filter?.deviceList?.length ? (
        <AccountDataUsageList {...filter} />
      ) : (
        <View style={styles.inset}>
          <DataUsageEmpty description={text(`dataUsage.${emptyLabel}`)} />
        </View>
      )}
    </UsageAccordion>
  );
}

function AccountDataUsageList({ deviceList = [], usageTotal }: InternetUsageFilterData) {
  // Sorts a copy, because sort works in place and the list belongs to the caller.
  const busiest = [...deviceList].sort(largestFirst).slice(0, BUSIEST_DEVICES);
  // Totals may differ in unit, so they are added up as bytes and then formatted again, the form in
  // which getUsagePercentage gets them. Adding the bare sizes would count 1 GB and 500 MB as 501.
  const theirTotal = formatFileSize(sumOf(busiest, ({ total }) => convertToBytes(total)));
  return (
    <>
      {deviceList.length > BUSIEST_DEVICES && (
        <View style={styles.inset}>
          {formatNoOfDevicesUsageLabel(
            text("dataUsage.devicesUsed"),
            busiest.length,
            getUsagePercentage(theirTotal, usageTotal),
          )}
        </View>
      )}
      {buildDeviceTypesFromDeviceList(deviceList, usageTotal).map((item) => (
        <DeviceSetAccordion key={item.type} header={nameOfType(item.type)} item={item} showTopDivider />
      ))}
    </>
  );
}

/**
 * Fills the two [[XXX]] marks of the text, the count first and the percentage second, so the text
 * must keep that order. "Top [[XXX]] used [[XXX]] of it" with 3 and 72 gives "Top 3 used 72% of
 * it". The line is drawn for more than three devices, so the count is then 3.
 */
function formatNoOfDevicesUsageLabel(template: string, count: number, percentage: number) {
  const [start, middle, end] = template.split("[[XXX]]");
  return (
    <Text styleName="bodyBaseRegular">
      {`${start}${count}${middle}`}
      <Text styleName="bodyBaseMedium" text={`${percentage}%`} />
      {end}
    </Text>
  );
}

const styles = StyleSheet.create({ inset: { paddingHorizontal: Space.md, paddingBottom: Space.md } });
