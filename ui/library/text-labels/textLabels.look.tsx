/*
 * Lays out the labels, eyebrows and section parts on one sheet in the theme's colours. The section
 * title appears twice, on the page's background and on a dark one, since its colour depends on
 * that flag.
 */
import { Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { BoldText } from "./BoldText";
import { Eyebrow, EyebrowBoxed } from "./Eyebrow";
import { SectionFooter, SectionHeader } from "./Section";
import { TovaneMediumLabel, TovaneRegularLabel } from "./TovaneLabel";

export default function TextLabelsSheet() {
  const { BACKGROUND, BLUE, HIGH_EMPHASIS, ALWAYS_COBALT } = useColors();
  // The eyebrow gets an empty container style, which still replaces the default and so drops its
  // flex and side margins. The box names paddingBottom beside padding, because padding alone would
  // leave its own 25 below the text.
  return (
    <View style={{ padding: Spacing.L, gap: Spacing.M, backgroundColor: BACKGROUND }}>
      <TovaneMediumLabel>Your Wi-Fi is back online</TovaneMediumLabel>
      <TovaneRegularLabel>All devices have reconnected.</TovaneRegularLabel>
      <BoldText textStyle={{ color: HIGH_EMPHASIS, fontSize: 16 }}>Marisol Reyes</BoldText>
      <Eyebrow overrideContainerStyle={{}}>Limited time</Eyebrow>
      <EyebrowBoxed
        borderColor={BLUE}
        textColor={BLUE}
        overrideBoxStyle={{ borderWidth: 1, padding: Spacing.XS, paddingBottom: Spacing.XS, borderRadius: 8 }}
      >
        For members
      </EyebrowBoxed>
      <View>
        <SectionHeader title="Your services" hasItems />
        <SectionFooter title="Your services" hasItems />
      </View>
      <View style={{ backgroundColor: ALWAYS_COBALT }}>
        <SectionHeader title="Your services" hasItems hasDarkBackground />
      </View>
    </View>
  );
}
