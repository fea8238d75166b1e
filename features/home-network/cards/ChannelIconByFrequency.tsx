import { IconSize, useColors } from "@quarvel/ui/design-system/tokens";
import Svg, { Path } from "react-native-svg";

const ARCS = "M4.5 5.5a11.5 11.5 0 0 1 15 0M7.5 8.5a7 7 0 0 1 9 0";

/** The bands' figures, drawn as strokes so that they keep the icon's size and weight. */
const FIGURES = {
  "2.4": "M4.5 14.2a2.2 2.2 0 1 1 3.9 1.9L4.5 21h4.6M11.8 21h.1M18.5 21v-8.5l-4.3 6h5.8",
  "5": "M14.3 12.5h-4l-.6 3.9a2.7 2.7 0 1 1 0 3.8",
  "6": "M12.9 12.5l-3.2 4.5a2.7 2.7 0 1 0 4.6 2.7 2.7 2.7 0 1 0-4.6-2.7",
};

/** What is not known to be a higher band is the lowest. */
export const bandOf = (frequency?: string) => (frequency === "5" || frequency === "6" ? frequency : "2.4");

export function ChannelIconByFrequency({ frequency }: { frequency?: string }) {
  const stroke = useColors("iconNeutral");
  return (
    <Svg width={IconSize._MD} height={IconSize._MD} viewBox="0 0 24 24">
      <Path
        d={ARCS + FIGURES[bandOf(frequency)]}
        fill="none"
        stroke={stroke}
        strokeWidth={1.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
