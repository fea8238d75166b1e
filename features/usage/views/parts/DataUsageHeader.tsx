/*
 * Draws a row with an icon, a title and an optional chevron, used as the heading of a graph band.
 * One prop, onCardPress, decides both whether a press does something and whether the chevron
 * appears, so the two cannot disagree.
 */
import { PressableSurface } from "@quarvel/ui/design-system/press";
import { Text } from "@quarvel/ui/design-system/text";
import { Opacity, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName, MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { DataUsageHeaderTestIds } from "../testIds";

interface DataUsageHeaderProps {
  title: string;
  icon?: string;
  customStyle?: StyleProp<ViewStyle>;
  onCardPress?: () => void;
}

/** Names the figures on a blue ground; with a chevron where there is more to see. */
export function DataUsageHeader({ title, icon = "", customStyle, onCardPress }: DataUsageHeaderProps) {
  const color = useColors("fixedTextInverseHeading");
  // The caller's style comes after the row's own and can override it, while the pressed opacity
  // comes last. The title does not grow with the system's text size.
  return (
    <PressableSurface
      testID={DataUsageHeaderTestIds.container}
      onPress={onCardPress}
      style={(pressed) => [styles.row, customStyle, pressed && styles.pressed]}
    >
      <MyQuarvelIconByName name={icon} size={Space.lg} color={color} />
      <Text
        styleName="headingMdMedium"
        text={title}
        maxFontSizeMultiplier={1}
        customStyle={[styles.title, { color }]}
      />
      {onCardPress && (
        <MyQuarvelIcons.ChevronRight testID={DataUsageHeaderTestIds.icon} size={Space.lg} color={color} />
      )}
    </PressableSurface>
  );
}

/**
 * The title takes the free width, which pushes the chevron to the far edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: Space.sm, minHeight: 44 },
  pressed: { opacity: Opacity._80 },
  title: { flex: 1 },
});
