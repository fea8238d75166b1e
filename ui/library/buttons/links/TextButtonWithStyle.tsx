/*
 * Shows an information text with a pressable link text beneath it, and offers both to phone screen
 * readers as one element. On phones the outer view carries a label joined from the two texts and
 * the translated word for a button, along with an activation that calls the same handler as the
 * inner link. On the web the outer view gets none of this, and the link keeps its own label.
 */
import { IS_WEB } from "@quarvel/core/utils/pure";
import { assistiveActivation } from "@quarvel/ui/design-system/button";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { Spacing, useColors } from "@quarvel/ui/theme";
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewProps,
  type ViewStyle,
} from "react-native";
import { textButtonWithStyleTestIds } from "./testIds";
import { translate } from "./texts";

type TextButtonWithStyleProps = {
  /**
   * Left out, it becomes an empty string, as linkText does, so the spoken label does not contain
   * the word "undefined".
   */
  infoText?: string;
  linkText?: string;
  onPress?: () => void;
  customInfoStyle?: StyleProp<TextStyle>;
  /**
   * Comes after the theme's blue, so it can recolour the link.
   */
  customLinkStyle?: StyleProp<TextStyle>;
  customViewStyle?: StyleProp<ViewStyle>;
};

/** A line of information and what one can do about it. */
export function TextButtonWithStyle({
  infoText = "",
  linkText = "",
  onPress,
  customInfoStyle,
  customLinkStyle,
  customViewStyle,
}: TextButtonWithStyleProps) {
  const { BLUE, MEDIUM_EMPHASIS } = useColors();
  return (
    <View
      testID={textButtonWithStyleTestIds.view}
      style={[styles.box, customViewStyle]}
      {...asOneElement(`${infoText} ${linkText} ${translate("buttonLinks.button")}`, onPress)}
    >
      <TextWithStyle
        text={infoText}
        styleName="bodySmRegular"
        customStyle={[styles.centred, { color: MEDIUM_EMPHASIS }, customInfoStyle]}
      />
      <Touchable
        accessibilityLabel={linkText}
        testID={textButtonWithStyleTestIds.link}
        onPress={() => onPress?.()}
      >
        <TextWithStyle
          text={linkText}
          styleName="bodySmMedium"
          customStyle={[styles.centred, styles.link, { color: BLUE }, customLinkStyle]}
        />
      </Touchable>
    </View>
  );
}

/** Phones read both texts in one go, and press the button for it; a browser's screen reader goes by tags. */
const asOneElement = (accessibilityLabel: string, onPress?: () => void): ViewProps =>
  IS_WEB
    ? {}
    : {
        accessibilityLabel,
        ...assistiveActivation(() => onPress?.()),
      };

const styles = StyleSheet.create({
  box: { marginVertical: Spacing.XL, marginHorizontal: Spacing.M },
  centred: { textAlign: "center" },
  link: { marginBottom: Spacing["2XS"] - 8 },
});
