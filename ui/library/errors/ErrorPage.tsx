/*
 * Draws a heading and a smaller line under it, both from fixed translation keys, centred on a page
 * in the deprecated theme colours. Callers can change the look but not the words: each override
 * stands last in its style array, after the shared styles and the theme colour, so it wins
 * wherever both set the same property.
 */
import { translate } from "@quarvel/core/i18n";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useDeprecatedColors } from "@quarvel/ui/theme";
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";

interface ErrorPageProps {
  overrideContainerStyle?: StyleProp<ViewStyle>;
  overrideTextStyle?: StyleProp<TextStyle>;
  overrideSubTextStyle?: StyleProp<TextStyle>;
}

/** Says that something went wrong, and nothing else. */
export function ErrorPage({
  overrideContainerStyle,
  overrideTextStyle,
  overrideSubTextStyle,
}: ErrorPageProps) {
  const { PAGE_BACKGROUND, UI_BLACK } = useDeprecatedColors();
  return (
    <View style={[styles.page, { backgroundColor: PAGE_BACKGROUND }, overrideContainerStyle]}>
      <TextWithStyle
        text={translate("errorMessage.text")}
        styleName="headingSmMedium"
        testID="error_message_text_testID"
        customStyle={[styles.centred, { color: UI_BLACK }, overrideTextStyle]}
      />
      <TextWithStyle
        text={translate("errorMessage.subText")}
        styleName="bodySmRegular"
        testID="error_message_subtext_testID"
        customStyle={[styles.centred, styles.below, { color: UI_BLACK }, overrideSubTextStyle]}
      />
    </View>
  );
}

/**
 * With flex: 1 the page takes its height from its parent, which must therefore have one to give.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: "center", justifyContent: "center", paddingHorizontal: Spacing.L },
  centred: { textAlign: "center" },
  below: { marginTop: 8 },
});
