/*
 * Draws a sample of legal text through HtmlRenderContent, to show headings, links, lists and notes
 * in the kit's styles on a card background.
 */
import { Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { HtmlRenderContent } from "./HtmlRenderContent";

/**
 * The red 40px paragraph comes out in the kit's colour and size, since HtmlRenderContent ignores
 * both when the HTML sets them.
 */
const LEGAL = `<h1>Offer details</h1><div>Pay <strong>$10 a month</strong> for 36 months, <em>plus taxes</em>.<br/>See <a href="https://www.quarvel.example/terms">the terms</a>.<sup>1</sup></div>
<h2>What you need</h2><p style="color: red; font-size: 40px">A paragraph that wants to be red.</p>
<ul><li>An eligible plan</li><li>A new line or an upgrade, not both at the same time on one account</li></ul>
<ol><li>Choose</li><li>Pay</li></ol>`;

export default function HtmlSheet() {
  const { FULL_WIDTH_CARD } = useColors();
  return (
    <View style={{ padding: Spacing.L, backgroundColor: FULL_WIDTH_CARD }}>
      <HtmlRenderContent htmlText={LEGAL} />
    </View>
  );
}
