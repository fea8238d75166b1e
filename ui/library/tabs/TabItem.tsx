/*
 * Wraps one label in a pressable tab and adds the tab's index to its events, so that a strip can
 * give all its tabs the same handlers. It holds no state: comparing its index with the active one
 * decides both what ChoicePressable is told and the label's colour.
 */
import { ChoicePressable } from "@quarvel/ui/design-system/press";
import { TextWithStyle } from "@quarvel/ui/library/text";
import {
  FontSize,
  FontsFamily,
  FontWeight,
  LetterSpacing,
  LineHeight,
  Spacing,
  useColors,
} from "@quarvel/ui/theme";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { TabsTestIds } from "./tabsTestIds";

type TabItemProps = {
  title: string;
  index: number;
  activeIndex: number;
  /**
   * Left and width count from the tab's direct parent, so a wrapper around the tab changes what is
   * reported.
   */
  onLayout?: (index: number, left: number, width: number) => void;
  /** On release: a touch may also begin to scroll, and screen readers only know whole presses. */
  onPress: (index: number) => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /**
   * When undefined, as a strip without getTabTestId passes it, the default applies: the
   * tabLabelContainer id followed by "-2" for the third tab.
   */
  testID?: string;
};

export function TabItem({
  title,
  index,
  activeIndex,
  onLayout,
  onPress,
  disabled = false,
  style,
  testID = `${TabsTestIds.tabLabelContainer}-${index}`,
}: TabItemProps) {
  const { HIGH_EMPHASIS, MEDIUM_EMPHASIS } = useColors();
  const isActive = index === activeIndex;
  return (
    <ChoicePressable
      kind="tab"
      isOn={isActive}
      testID={testID}
      disabled={disabled}
      onPress={() => onPress(index)}
      onLayout={({ nativeEvent: { layout } }) => onLayout?.(index, layout.x, layout.width)}
      style={[styles.tab, style]}
    >
      <TextWithStyle
        testID={TabsTestIds.tabLabel}
        text={title}
        customStyle={[styles.label, { color: isActive ? HIGH_EMPHASIS : MEDIUM_EMPHASIS }]}
      />
    </ChoicePressable>
  );
}

const styles = StyleSheet.create({
  tab: { alignItems: "center", justifyContent: "center", padding: Spacing.M },
  label: {
    textAlign: "center",
    fontFamily: FontsFamily.SANS_BOLD,
    fontWeight: FontWeight.BOLD,
    fontSize: FontSize.S,
    lineHeight: LineHeight.S,
    letterSpacing: LetterSpacing["2XL"],
  },
});
