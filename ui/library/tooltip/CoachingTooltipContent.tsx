import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";

export type CoachingTooltipContentProps = {
  title?: string;
  text?: string;
  buttonLabel?: string;
  onPressButton?: () => void;
};

/** What a bubble teaches, and the button that ends or continues the lesson. */
export function CoachingTooltipContent({
  title,
  text,
  buttonLabel,
  onPressButton,
}: CoachingTooltipContentProps) {
  const { HIGH_EMPHASIS_REV, BLUE_REV } = useColors();
  const ink = { color: HIGH_EMPHASIS_REV };
  return (
    <View style={styles.lesson}>
      <TextWithStyle text={title} styleName="bodyMedium" accessibilityRole="header" customStyle={ink} />
      <TextWithStyle text={text} styleName="bodySmRegular" customStyle={ink} />
      {buttonLabel && (
        <Touchable onPress={onPressButton} hitSlop={Spacing.S} style={styles.button}>
          <TextWithStyle text={buttonLabel} styleName="bodySmMedium" customStyle={{ color: BLUE_REV }} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  lesson: { flexShrink: 1, gap: Spacing["2XS"] },
  button: { alignSelf: "flex-end", marginTop: Spacing.XS },
});
