/*
 * Shows the usage page inside a UsageProvider that is filled from the route's params, with a
 * header that carries one more choice, the 31-day range. The header element is made before the
 * provider but is mounted beneath it, which lets the link read the shared usage state through
 * useUsage. A press on the link goes through useChooseRange, and the link's own mark follows the
 * usageType in that state.
 */
import { NetworkUsageTagType, UsageProvider, useUsage } from "@quarvel/features/home-network/usage-data";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { ChoicePressable } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { useChooseRange } from "../NetworkUsageTags";
import { useRangeName } from "../useRangeWords";
import { NetworkUsageHeader } from "./NetworkUsageHeader";
import { UsagePage } from "./UsagePage";

const { DAILY } = NetworkUsageTagType;

/** The older page. With a MAC address it is that device's. */
export default function NetworkUsageDetailsPage({ route }: ScreenProps<"NetworkUsageDetailsPage">) {
  // A route without params gives an empty object, so each of these may be undefined when it
  // reaches the provider.
  const { ban, macId, usageType, selectedRange } = route.params ?? {};
  const header = (
    <NetworkUsageHeader>
      <Last31DaysLink />
    </NetworkUsageHeader>
  );
  // A missing or empty macId makes isDeviceSpecific false, and UsagePage then lists the home's
  // devices under the chart.
  return (
    <UsageProvider
      ban={ban}
      isDeviceSpecific={Boolean(macId)}
      weekEndsToday
      initialMacId={macId}
      initialUsageType={usageType}
      initialDateRange={selectedRange}
    >
      <UsagePage header={header} isOlder />
    </UsageProvider>
  );
}

/**
 * Keeps no state of its own: it is on exactly while DAILY is in view, so choosing another range
 * elsewhere turns it off.
 */
function Last31DaysLink() {
  const styles = useStyles();
  const isShown = useUsage().usageType === DAILY;
  const choose = useChooseRange();
  const nameOf = useRangeName();
  const Mark = isShown ? MyQuarvelIcons.Check : MyQuarvelIcons.History;
  return (
    <ChoicePressable kind="radio" isOn={isShown} onPress={() => choose(DAILY)} style={styles.link}>
      <Mark size={IconSize._SM} colorKey="iconLink" />
      <Text styleName="bodySmMedium" customStyle={styles.label} text={nameOf(DAILY)} />
    </ChoicePressable>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  link: {
    minHeight: 44,
    flexDirection: "row",
    alignItems: "center",
    alignSelf: "flex-start",
    gap: Space._2Xs,
  },
  label: { color: colors.textLink },
}));
