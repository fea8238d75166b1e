/*
 * Renders a sheet of sample usage bars on the card ground, with shares written in as literals, so
 * it needs no usage data. The first backplate holds a bar on its own, and the second holds two
 * that are told of each other by their index and flag. The line with separators stands without a
 * backplate, and its four shares add up to 100.
 */
import { UsageIndicatorBackplate } from "@quarvel/ui/design-system/usage";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { SingleDeviceProgressBar } from "./SingleDeviceProgressBar";
import { SingleLineProgressBarWithSeparators } from "./SingleLineProgressBarWithSeparators";

export default function UsageBarsSheet() {
  // The colours come from a hook, so they are read here while rendering and not once for the
  // module.
  const { FULL_WIDTH_CARD, BLUE, ALWAYS_QUARVEL_BLUE_200 } = useColors();
  return (
    <View style={{ padding: Spacing.L, gap: Spacing.L, backgroundColor: FULL_WIDTH_CARD }}>
      <UsageIndicatorBackplate>
        <SingleDeviceProgressBar usage="42%" barBackgroundColor={BLUE} />
      </UsageIndicatorBackplate>
      <UsageIndicatorBackplate>
        <SingleDeviceProgressBar barIndex={0} isMultipleDevicesExists usage="30%" barBackgroundColor={BLUE} />
        <SingleDeviceProgressBar
          barIndex={1}
          isMultipleDevicesExists
          usage="70%"
          barBackgroundColor={ALWAYS_QUARVEL_BLUE_200}
        />
      </UsageIndicatorBackplate>
      <SingleLineProgressBarWithSeparators
        progressItems={[
          { color: "BLUE", percentage: 40, separator: true },
          { color: "BLUE_DISABLED", percentage: 20, separator: false },
          { color: "", percentage: 25, separator: true },
          { color: "", percentage: 15, separator: true },
        ]}
      />
    </View>
  );
}
