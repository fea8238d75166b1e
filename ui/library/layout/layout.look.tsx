/*
 * Puts the layout components on one sheet with sample values, so that their looks can be checked
 * side by side. It takes no props and holds no state; the theme supplies the colours and spacings.
 */
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { BorderWrapper } from "./BorderWrapper";
import { CardRibbon } from "./CardRibbon";
import { FixedNumTextLines } from "./FixedNumTextLines";
import { GradientCircleTextIcon } from "./GradientCircleTextIcon";
import { LineDivider } from "./LineDivider";
import { PanelContainer } from "./PanelContainer";
import { StatusBadge } from "./StatusBadge";

/**
 * The panel sits in a view of fixed height because it takes its height from its parent. The last
 * row sets a one-line text beside a longer one, both with room for two lines; the line below them
 * should start at the same height in both columns.
 */
export default function LayoutSheet() {
  // Black replaces the badge's own text colour on the light cobalt pill.
  const { FULL_WIDTH_CARD, UTILITY_BLUE, ALWAYS_LIGHT_COBALT, ALWAYS_BLACK } = useColors();
  return (
    <View style={{ padding: Spacing.L, gap: Spacing.L, backgroundColor: FULL_WIDTH_CARD }}>
      <View style={{ flexDirection: "row", gap: Spacing.XS }}>
        <StatusBadge text="Online" color={UTILITY_BLUE} />
        <StatusBadge text="Delivered" color={ALWAYS_LIGHT_COBALT} customTextStyle={{ color: ALWAYS_BLACK }} />
      </View>
      <BorderWrapper paddingVertical={Spacing.M}>
        <TextWithStyle styleName="bodyRegular" text="Between two hairlines" />
      </BorderWrapper>
      <LineDivider width="100%" />
      <View style={{ height: 200 }}>
        <PanelContainer>
          <CardRibbon text="Best value" />
        </PanelContainer>
      </View>
      <GradientCircleTextIcon text="MR" />
      <View style={{ flexDirection: "row", gap: Spacing.M }}>
        {["One line", "Two lines, because there is more to say"].map((text) => (
          <View key={text} style={{ flex: 1 }}>
            <FixedNumTextLines text={text} numberOfLines={2} />
            <TextWithStyle styleName="bodySmRegular" text="The price lines up" />
          </View>
        ))}
      </View>
    </View>
  );
}
