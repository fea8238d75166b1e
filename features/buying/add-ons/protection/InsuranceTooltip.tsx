/*
 * Draws a heading over a piece of HTML, after the phone's price has been put into that HTML.
 */
import { HtmlRenderContent } from "@quarvel/ui/library/html";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { type ProtectionTooltip, withDevicePrice } from "./protection";

/** One explanation of what protection covers or costs. */
export function InsuranceTooltip({
  heading,
  content,
  fullRetailPrice,
}: ProtectionTooltip & { fullRetailPrice?: string }) {
  const { HIGH_EMPHASIS } = useColors();
  const html = withDevicePrice(content, fullRetailPrice);
  // The heading goes, too, when no HTML is left. Without a price, "[[devicePrice]]" alone becomes
  // "" and nothing is drawn, while "Up to [[devicePrice]]" becomes "Up to " and still is.
  if (!html) return null;
  return (
    <View style={{ gap: Spacing["2XS"] }}>
      <TextWithStyle
        accessibilityRole="header"
        styleName="subtitleSmBold"
        text={heading}
        customStyle={{ color: HIGH_EMPHASIS }}
      />
      <HtmlRenderContent htmlText={html} />
    </View>
  );
}
