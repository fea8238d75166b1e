/*
 * Shows the time left as a row of units, each a padded count above its name, with separators
 * between. `useNow` renders the timer again each second, and `remainingTime` splits the difference
 * to the event into units. Without a usable date nothing is drawn, nor after the event unless
 * `showAfterEvent` is set.
 */
import { Tempo, type TempoInput, TimeInMs } from "@quarvel/core/utils/pure";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { Fragment, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { CountdownTimerSeparator } from "./CountdownTimerSeparator";
import { remainingTime } from "./remainingTime";
import { translate } from "./texts";

export type CountdownTimerProps = {
  /** A date, milliseconds or a text; a day without a time begins at midnight where the customer is. */
  eventDate?: TempoInput;
  showSeconds?: boolean;
  /** Leaves the timer, at zero, once the event has come. */
  showAfterEvent?: boolean;
  isSalesEvent?: boolean;
};

/** Counts down to an event. Layouts from the server place it, too. */
export function CountdownTimer({
  eventDate,
  showSeconds = false,
  showAfterEvent = false,
  isSalesEvent = false,
}: CountdownTimerProps) {
  const { HIGH_EMPHASIS, MEDIUM_EMPHASIS } = useColors();
  // An absent date, an empty text and 0 all count as no date and become NaN.
  const eventMs = eventDate ? Tempo(eventDate).valueOf() : Number.NaN;
  const leftMs = eventMs - useNow(eventMs);
  // NaN needs its own test, since `NaN <= 0` is false. The return comes after the hooks, which
  // must run on each render.
  if (Number.isNaN(leftMs) || (leftMs <= 0 && !showAfterEvent)) return null;

  const units = remainingTime(leftMs, showSeconds);
  const spoken = units.map(([unit, count]) => `${count} ${translate(`countdown.${unit}`)}`).join(", ");
  return (
    <View accessible role="timer" accessibilityLabel={spoken} style={styles.row}>
      {units.map(([unit, count], position) => (
        <Fragment key={unit}>
          {position > 0 && <CountdownTimerSeparator isSalesEvent={isSalesEvent} />}
          <View style={styles.unit}>
            <TextWithStyle
              text={String(count).padStart(2, "0")}
              styleName="headingLgBold"
              customStyle={[styles.count, { color: HIGH_EMPHASIS }]}
            />
            <TextWithStyle
              text={translate(`countdown.${unit}`)}
              styleName="bodyXxsMedium"
              customStyle={{ color: isSalesEvent ? HIGH_EMPHASIS : MEDIUM_EMPHASIS }}
            />
          </View>
        </Fragment>
      ))}
    </View>
  );
}

/** The time, told anew each second until then. */
function useNow(untilMs: number): number {
  // Passed uncalled, so React reads the clock for the first render only.
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const timer = setInterval(() => {
      setNow(Date.now());
      // Negated so that NaN stops the timer too: any comparison with it is false, while `>=` would
      // let it tick on.
      if (!(Date.now() < untilMs)) clearInterval(timer);
    }, TimeInMs.SECOND);
    return () => clearInterval(timer);
  }, [untilMs]);
  return now;
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", justifyContent: "center" },
  unit: { alignItems: "center", minWidth: Spacing["2XL"] },
  count: { fontVariant: ["tabular-nums"] },
});
