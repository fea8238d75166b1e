/*
 * A sheet of rolling numbers and timers, some in motion and some at their end.
 */
import { Spacing, useColors } from "@quarvel/ui/theme";
import { useState } from "react";
import { View } from "react-native";
import { Countdown } from "./Countdown";
import { CountdownTimer } from "./CountdownTimer";

export default function CountdownSheet() {
  const { FULL_WIDTH_CARD } = useColors();
  // 1 day, 2 hours, 3 minutes and 4 seconds ahead. The initializer runs once, so rendering again
  // doesn't push the event away.
  const [event] = useState(() => Date.now() + 93_784_000);
  return (
    <View style={{ padding: Spacing.L, gap: Spacing.L, backgroundColor: FULL_WIDTH_CARD }}>
      <Countdown start={105} end={98} duration={60_000} styleName="headingXlBold" />
      <Countdown start={12} end={9} duration={1} styleName="headingXlBold" />
      <CountdownTimer eventDate={event} />
      <CountdownTimer eventDate={event} showSeconds isSalesEvent />
      <CountdownTimer eventDate="2020-01-01" showAfterEvent />
    </View>
  );
}
