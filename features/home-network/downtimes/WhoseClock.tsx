import { Text } from "@quarvel/ui/design-system/text";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { text } from "./texts";

/** Under a downtime's hours: by which clock they run. Without a zone of its own it is the home's. */
export function WhoseClock({ zone }: { zone?: string }) {
  const color = useColors("textBodySubtle");
  const words = zone ? text("downtimes.clockOfZone", { zone }) : text("downtimes.clockAtHome");
  return <Text styleName="bodySmRegular" text={words} customStyle={{ color }} />;
}
