/*
 * Opens the usage page for the whole home with a short device list and a button to the full one.
 * The starting range is settled here and handed to the provider; the footer reads the account back
 * from the provider's state.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { NetworkUsageTagType, UsageProvider, useUsage } from "@quarvel/features/home-network/usage-data";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { InternetStackScreenName } from "@quarvel/frame/navigation/screen-names";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Button } from "@quarvel/ui/design-system/button";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { reportShowAllDevices } from "../analytics";
import { text } from "../texts";
import { NetworkUsageHeader } from "./NetworkUsageHeader";
import { UsagePage } from "./UsagePage";

/**
 * Fourteen devices would leave the first ten, in the order in which the usage data lists them.
 */
const MAX_TOP_DEVICES = 10;

export default function NetworkUsageRg({ route }: ScreenProps<"NetworkUsageRg">) {
  const { ban, showLast7Days, usageType } = route.params ?? {};
  // The hook has to stay on the left: after the ||, it would be skipped whenever showLast7Days is
  // true, and the order of hooks would change. Either condition outranks the route's usageType, so
  // DAILY with showLast7Days still opens on WEEKLY.
  const opensOnWeek = useFeatureFlagEnabled("SVC_SHOW_LAST_SEVEN_DAYS") || showLast7Days;
  return (
    <UsageProvider ban={ban} initialUsageType={opensOnWeek ? NetworkUsageTagType.WEEKLY : usageType}>
      <UsagePage header={<NetworkUsageHeader />} footer={<ShowAllDevices />} maxDevices={MAX_TOP_DEVICES} />
    </UsageProvider>
  );
}

function ShowAllDevices() {
  const { ban } = useUsage();
  function open() {
    reportShowAllDevices();
    rootNavigation.navigate(InternetStackScreenName.MY_DEVICES, { ban });
  }
  return (
    <View style={styles.footer}>
      <Button variant="secondary" label={text("networkUsage.devices.showAll")} onPress={open} />
    </View>
  );
}

const styles = StyleSheet.create({ footer: { paddingHorizontal: Space.lg, paddingTop: Space.md } });
