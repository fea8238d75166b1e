/*
 * Stacks a heading, a body text and small print in one padded block. Each text is optional and is
 * handed on as it is, even when undefined, while the block keeps its padding in any case.
 */
import { TextWithStyle } from "@quarvel/ui/library/text";
import { getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import { type StyleProp, type TextStyle, View } from "react-native";

interface DetailsHeaderAndDisclaimerProps {
  title?: string;
  description?: string;
  disclaimer?: string;
  /**
   * Comes after the built-in disclaimer style in the array, so its entries win: a marginTop given
   * here replaces the Spacing.XS one, and the muted colour stays unless a colour is given too.
   */
  customDisclaimerStyle?: StyleProp<TextStyle>;
}

export function DetailsHeaderAndDisclaimer(props: DetailsHeaderAndDisclaimerProps) {
  const { title, description, disclaimer, customDisclaimerStyle } = props;
  const styles = useStyles();
  return (
    <View style={styles.block}>
      <TextWithStyle
        styleName="heading3XlMedium"
        accessibilityRole="header"
        text={title}
        customStyle={styles.title}
      />
      <TextWithStyle styleName="bodyRegular" text={description} customStyle={styles.description} />
      <TextWithStyle
        styleName="legalRegular"
        text={disclaimer}
        customStyle={[styles.disclaimer, customDisclaimerStyle]}
      />
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  block: { paddingVertical: Spacing["2XL"], paddingHorizontal: Spacing.M },
  title: { color: colors.HIGH_EMPHASIS },
  description: { color: colors.HIGH_EMPHASIS, marginTop: Spacing.L },
  disclaimer: { color: colors.MEDIUM_EMPHASIS, marginTop: Spacing.XS },
}));
