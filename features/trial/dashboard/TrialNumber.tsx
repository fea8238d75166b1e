/*
 * Shows the trial's number under a title and shares it when pressed. The raw digits are formatted
 * once, and that one form is displayed, read aloud and handed to shareTrialNumber. Sharing itself,
 * with its text and its report, is left to that function.
 */
import { formatInputPhoneNumber } from "@quarvel/core/utils/pure";
import type { TrialNumberData } from "@quarvel/features/trial/names";
import { Text } from "@quarvel/ui/design-system/text";
import {
  BorderRadius,
  BoxShadow,
  getStylesWithColorsHook,
  IconSize,
  MAX_FONT_SIZE_MULTIPLIER,
  Opacity,
  Space,
} from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Pressable, View } from "react-native";
import { shareTrialNumber } from "./share";

export interface TrialNumberProps {
  /** Its digits. */
  trialNumber: string;
  /**
   * Must be present: the title and the label for sharing are read from it without a check.
   */
  trialNumberData: TrialNumberData;
}

/** The trial's own phone number, which a press shares. */
export function TrialNumber({ trialNumber, trialNumberData }: TrialNumberProps) {
  const styles = useStyles();
  // The dashboard's tests expect the form "(555) 010-0377".
  const number = formatInputPhoneNumber(trialNumber);
  // The row's accessibility label joins number and action, since the share icon has no words of
  // its own. The tests find the button by a name that ends in the action, so keep that order.
  return (
    <View style={styles.panel}>
      <Text
        styleName="bodyBaseRegular"
        text={trialNumberData.title}
        maxFontSizeMultiplier={MAX_FONT_SIZE_MULTIPLIER}
        customStyle={styles.title}
      />
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${number}, ${trialNumberData.shareMyNumber}`}
        onPress={() => shareTrialNumber(trialNumberData, number)}
        style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      >
        <Text
          styleName="headingLgMedium"
          text={number}
          maxFontSizeMultiplier={MAX_FONT_SIZE_MULTIPLIER}
          customStyle={styles.number}
        />
        <MyQuarvelIcons.Share size={IconSize._MD} colorKey="iconLink" />
      </Pressable>
    </View>
  );
}

/**
 * The number may shrink and wrap, so that large text does not push the icon out of the row.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  panel: {
    width: "100%",
    alignItems: "center",
    padding: Space.md,
    borderRadius: BorderRadius._16,
    backgroundColor: colors.uiRibbonBackgroundBlue,
    ...BoxShadow.shadowSm,
  },
  title: { textAlign: "center", color: colors.textBodySubtle },
  row: { minHeight: 44, flexDirection: "row", alignItems: "center", gap: Space.sm },
  pressed: { opacity: Opacity._80 },
  number: { flexShrink: 1, textAlign: "center", color: colors.textHeading },
}));
