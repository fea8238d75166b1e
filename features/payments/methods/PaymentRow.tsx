/*
 * Lays out one label and value of a payment, with an optional icon, extra lines below and a
 * chevron or spinner at the end. Whether it acts as a button depends on onPress alone, so the same
 * row serves for facts that can be changed and for those that can't. Label and value stand side by
 * side until the font scale passes a threshold, then one above the other.
 */
import { useIsFontFactorOverThreshold } from "@quarvel/core/utils/hooks";
import { Text } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import type { ReactNode } from "react";
import { ActivityIndicator, Pressable, StyleSheet, View } from "react-native";

interface PaymentRowProps {
  label: string;
  value: string;
  /** Drawn before the value. */
  icon?: ReactNode;
  /** Lines under the value. */
  children?: ReactNode;
  /**
   * Without it the row has no button role and no chevron and takes no press, yet keeps its full
   * opacity.
   */
  onPress?: () => void;
  /**
   * Blocks presses and dims the row to 0.6. isLoading blocks them too, but shows a spinner and
   * leaves the opacity alone.
   */
  disabled?: boolean;
  isLoading?: boolean;
  testID?: string;
  labelTestID?: string;
  valueTestID?: string;
}

/** One fact of a payment, under a hairline, with the way to change it. */
export function PaymentRow({
  label,
  value,
  icon,
  children,
  onPress,
  disabled,
  isLoading,
  ...ids
}: PaymentRowProps) {
  const colors = useColors();
  // Large type leaves too little width for two columns. Stacking also drops the right alignment,
  // so the value starts below its label.
  const { isFontFactorOverThreshold: isStacked } = useIsFontFactorOverThreshold();

  // The three conditions for disabled belong together: a second press while loading would
  // otherwise start the same action again, and a row without onPress would still react to touch.
  return (
    <Pressable
      accessibilityRole={onPress && "button"}
      aria-busy={isLoading}
      disabled={disabled || isLoading || !onPress}
      onPress={onPress}
      style={({ pressed }) => [
        styles.row,
        { borderTopColor: colors.uiContainersStroke, opacity: disabled ? 0.6 : pressed ? 0.8 : 1 },
      ]}
      testID={ids.testID}
    >
      <View style={isStacked ? styles.stacked : styles.sideBySide}>
        <Text
          styleName="bodyBaseRegular"
          customStyle={{ color: colors.textBodySubtle }}
          testID={ids.labelTestID}
          text={label}
        />
        <View style={!isStacked && styles.end}>
          <View style={styles.value}>
            {icon}
            <Text
              customStyle={[styles.valueText, !isStacked && styles.right]}
              styleName="bodyBaseMedium"
              testID={ids.valueTestID}
              text={value}
            />
          </View>
          {children}
        </View>
      </View>
      {isLoading ? (
        <ActivityIndicator aria-hidden color={colors.iconLink} size={20} />
      ) : (
        onPress && <MyQuarvelIcons.ChevronRight color={colors.iconLink} size={20} />
      )}
    </Pressable>
  );
}

/**
 * The value takes at most the width of its column and its text may shrink, so a long method name
 * wraps beside the icon instead of pushing it or the chevron out of view.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 64,
    flexDirection: "row",
    alignItems: "center",
    gap: Space.xs,
    paddingVertical: Space.sm,
    borderTopWidth: 1,
  },
  sideBySide: { flex: 1, flexDirection: "row", alignItems: "center", gap: Space.md },
  stacked: { flex: 1, gap: Space._2Xs },
  end: { flex: 1, alignItems: "flex-end" },
  value: { maxWidth: "100%", flexDirection: "row", alignItems: "center", gap: Space.xs },
  valueText: { flexShrink: 1 },
  right: { textAlign: "right" },
});
