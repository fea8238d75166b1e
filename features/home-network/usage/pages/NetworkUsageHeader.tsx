/*
 * Puts a title, the total with the date button, and the range tags above the usage page. All of it
 * follows the state from useUsage, so it must be rendered inside a UsageProvider; choosing a
 * device row below changes the title here.
 */
import { useUsage } from "@quarvel/features/home-network/usage-data";
import { Text } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { NetworkUsageTags } from "../NetworkUsageTags";
import { text } from "../texts";
import { UsageTotal } from "../UsageTotal";
import { DateRangeButton } from "./DateRangeButton";

/** Whose usage it is, how much, and the ways to another range; `children` stand under the tags. */
export function NetworkUsageHeader({ children }: { children?: ReactNode }) {
  const { usage, lastMacId, chosenDevice } = useUsage();
  // The chosen device's own name comes first, then the label of the usage entry with the same MAC
  // address. If both are missing or empty, the title falls back to the general one, for instance
  // while the devices are not in the list yet.
  const deviceName = chosenDevice?.name || usage.devices.find(({ macId }) => macId === lastMacId)?.label;
  const title = lastMacId ? deviceName || text("networkUsage.title") : text("networkUsage.wholeHome");

  return (
    <View style={styles.header}>
      <Text role="heading" styleName="headingLgBold" text={title} />
      <View style={styles.figure}>
        <View style={styles.total}>
          <UsageTotal isHero />
        </View>
        <DateRangeButton />
      </View>
      <View>
        <NetworkUsageTags />
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: Space.sm, paddingHorizontal: Space.lg, paddingTop: Space.xs },
  figure: { flexDirection: "row", alignItems: "center", gap: Space.md },
  total: { flex: 1 },
});
