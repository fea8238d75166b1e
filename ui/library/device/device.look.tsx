/*
 * A sheet of the device parts: the statuses, two status icons and the warning. The badges come
 * from the values of `DeviceStatus`, so a new status shows up here by itself.
 */
import { Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { DeviceStatusSectionView } from "./DeviceStatusSectionView";
import { DeviceStatus } from "./deviceStatus";
import { AutoPayIcon, OutageHotSpot } from "./statusIcons";
import { Warnings } from "./Warnings";

/**
 * Contains a link, to show how it blends into the sentence.
 */
const TEXT =
  'This product can expose you to chemicals that are known to the State of California. See <a href="https://www.p65warnings.ca.gov">p65warnings.ca.gov</a>.';

/**
 * The loop leaves the description out; the extra "suspended" section shows a badge together with
 * one.
 */
export default function DeviceSheet() {
  const { FULL_WIDTH_CARD } = useColors();
  return (
    <View style={{ padding: Spacing.L, gap: Spacing.M, backgroundColor: FULL_WIDTH_CARD }}>
      {Object.values(DeviceStatus).map((status) => (
        <DeviceStatusSectionView key={status} status={status} />
      ))}
      <DeviceStatusSectionView status="suspended" description="Reported lost on July 2." />
      <View style={{ flexDirection: "row", gap: Spacing.M }}>
        <AutoPayIcon />
        <OutageHotSpot />
      </View>
      <Warnings prop65Warning={{ title: "California Prop 65", text: TEXT }} />
    </View>
  );
}
