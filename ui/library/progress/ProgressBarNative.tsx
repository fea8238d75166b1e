/*
 * Turns the name of a status into a colour and leaves the rest to `ProgressBar`; the caller's
 * other props pass through and may replace the default test id.
 */
import { ProgressBar, type ProgressBarProps } from "./ProgressBar";

const STATUS_COLORS = { green: "#267121", red: "#c0182c", orange: "#e76529" };

type ProgressBarNativeProps = Omit<ProgressBarProps, "color"> & {
  /** A status: "green", "red" or "orange". */
  color?: keyof typeof STATUS_COLORS | (string & {});
};

/** A bar in the colour of a status. */
export function ProgressBarNative({
  color = "green",
  borderColor = "#000",
  borderWidth = 0,
  ...bar
}: ProgressBarNativeProps) {
  // Unknown names such as "pink" become green. `hasOwn` also turns away inherited names such as
  // "toString", which `in` would accept.
  const status = Object.hasOwn(STATUS_COLORS, color) ? (color as keyof typeof STATUS_COLORS) : "green";
  return (
    <ProgressBar
      testID="BarTestID"
      {...bar}
      color={STATUS_COLORS[status]}
      borderColor={borderColor}
      borderWidth={borderWidth}
    />
  );
}
