/*
 * Shows the price label, bullet lists in two sizes and the expandable text, once long and once
 * short.
 */
import { Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { BulletList } from "./BulletList";
import { ExpandableText } from "./ExpandableText";
import { PricePerMonthLabel } from "./PricePerMonthLabel";

/**
 * The button appears only where the sheet is narrow enough to wrap this past three lines.
 */
const LONG =
  "Unlimited talk, text and data in the home country. Data may be slowed down for a while when a network is busy. Hotspot data is counted apart: 50 GB at full speed, then slower until the next billing period begins. Taxes and fees are extra.";

export default function TextPriceSheet() {
  const { FULL_WIDTH_CARD } = useColors();
  // A list brings no container, so its rows would each take the sheet's gap. The inner view keeps
  // the two rows together.
  return (
    <View style={{ padding: Spacing.L, gap: Spacing.L, backgroundColor: FULL_WIDTH_CARD }}>
      <PricePerMonthLabel currency="$" price="25" perMonth="/mo." />
      <View>
        <BulletList
          items={["50 GB of hotspot data", "Calls to 19 countries, at no charge and without a time limit"]}
        />
      </View>
      <BulletList items={["A larger bullet"]} bulletSize={9} />
      <ExpandableText title="What you get" text={LONG} />
      <ExpandableText title="Short" text="Nothing to open here." />
    </View>
  );
}
