/*
 * Lays out a pressable row: an optional icon, a text that fills the middle, and a chevron, custom
 * icon or spinner at the end. The row keeps no state; its place in the list and its busy look come
 * from the caller's props. It reports nothing about its presses.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { ButtonSpinner } from "@quarvel/ui/design-system/button";
import { ChevronRightSvg } from "@quarvel/ui/icons/ds";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { BorderRadius, Spacing, useColors } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";

type ActionButtonWithIconProps = {
  text?: string;
  onPress?: () => void;
  /**
   * Its margin comes and goes with it, so without an icon the text starts at the row's padding.
   */
  leftIcon?: ReactNode;
  /** A chevron when absent. */
  rightIcon?: ReactNode;
  textID?: string;
  buttonID?: string;
  bttnAccessibilityLabel?: string;
  /** Where the row stands in a list of actions: the list's ends are round, a hairline parts its rows. */
  isFirst?: boolean;
  /**
   * Has three states: true rounds the bottom corners, false draws the hairline below, and leaving
   * it out does neither, which suits a row that stands alone.
   */
  isLast?: boolean;
  /** The action's request runs: a spinner stands in the right icon's place, and presses wait. */
  showSpinner?: boolean;
  customStyles?: {
    btnContainer?: StyleProp<ViewStyle>;
    leftIconCustom?: StyleProp<ViewStyle>;
    textCustom?: StyleProp<TextStyle>;
  };
};

/** One of a screen's actions, as a row with an icon at each end. */
export function ActionButtonWithIcon({
  text,
  onPress,
  leftIcon,
  rightIcon = <ActionChevron />,
  textID,
  buttonID,
  bttnAccessibilityLabel = text,
  isFirst = false,
  isLast,
  showSpinner = false,
  customStyles = {},
}: ActionButtonWithIconProps) {
  const { BLUE, FLOATING_CARD, HIGH_EMPHASIS, OUTLINE } = useColors();
  // A busy row is not disabled: its handler still runs but does not pass the press on. aria-busy
  // is left out when there is nothing to wait for, and so is a test id that comes out empty. The
  // caller's container style is last and can override the card's colours and corners.
  return (
    <Touchable
      accessibilityLabel={bttnAccessibilityLabel}
      aria-busy={showSpinner || undefined}
      testID={getGeneratedTestID(buttonID) || undefined}
      onPress={() => !showSpinner && onPress?.()}
      style={[
        styles.row,
        { backgroundColor: FLOATING_CARD, borderColor: OUTLINE },
        isFirst && styles.first,
        isLast && styles.last,
        isLast === false && styles.parted,
        customStyles.btnContainer,
      ]}
    >
      {leftIcon && <View style={[styles.leftIcon, customStyles.leftIconCustom]}>{leftIcon}</View>}
      <TextWithStyle
        text={text}
        styleName="bodyMedium"
        testID={getGeneratedTestID(textID) || undefined}
        customStyle={[styles.label, { color: HIGH_EMPHASIS }, customStyles.textCustom]}
      />
      <View>{showSpinner ? <ButtonSpinner color={BLUE} /> : rightIcon}</View>
    </Touchable>
  );
}

/**
 * Reads its colour from the theme when it renders. As a default it replaces only an undefined
 * rightIcon; null leaves the row's end empty.
 */
function ActionChevron() {
  const { BLUE } = useColors();
  return <ChevronRightSvg size={16} color={BLUE} />;
}

/**
 * The label grows to push the right icon to the edge, and shrinks so that a long text does not
 * push it out. The row sets a border colour in every case, but only "parted" gives it a width.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", padding: Spacing.M },
  first: { borderTopLeftRadius: BorderRadius.L, borderTopRightRadius: BorderRadius.L },
  last: { borderBottomLeftRadius: BorderRadius.L, borderBottomRightRadius: BorderRadius.L },
  parted: { borderBottomWidth: 1 },
  leftIcon: { marginRight: Spacing.S },
  label: { flexGrow: 1, flexShrink: 1 },
});
