/*
 * Lays out a warning as a title above an icon and a text in HTML, all inside a scroll view. The
 * same colour and measures are prepared once and handed to `HtmlView`, which gets its styles as
 * plain values rather than by a style name. The panel is drawn even without a warning, then with
 * no title and an empty text.
 */
import { getFontSize } from "@quarvel/core/utils/pure";
import { useFontScale } from "@quarvel/platform/appearance";
import { MyQuarvelIcons } from "@quarvel/ui/icons/theme";
import { HtmlView } from "@quarvel/ui/library/html";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { FontSize, FontsFamily, LineHeight, Spacing, useColors } from "@quarvel/ui/theme";
import type { ReactElement } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

/** Called, not drawn. */
export const warningInfoIcon = (): ReactElement => (
  <MyQuarvelIcons.ExclamationTriangleFilled size={24} colorKey="ORANGE" />
);

export type Prop65Warning = { title?: string /** HTML. */; text?: string };

export type WarningsProps = { prop65Warning?: Prop65Warning | null };

/** The warning that California asks for beside products with certain substances. */
export function Warnings({ prop65Warning }: WarningsProps) {
  const { HIGH_EMPHASIS } = useColors();
  const fontScale = useFontScale();
  // Both null and undefined fall back to an empty object, so destructuring can't throw.
  const { title, text = "" } = prop65Warning ?? {};
  // Shared by the words and the `a` tag, so that links keep the colour of the text around them.
  const ink = { color: HIGH_EMPHASIS };
  // Size and line height go through the same font scale; scaling just one would crowd or spread
  // the lines.
  const words = {
    ...ink,
    fontFamily: FontsFamily.SANS_REGULAR,
    fontSize: getFontSize(fontScale, FontSize.S),
    lineHeight: getFontSize(fontScale, LineHeight.S),
  };
  return (
    <View testID="DeviceDetailsProp65" style={styles.panel}>
      <ScrollView contentContainerStyle={styles.content}>
        <TextWithStyle
          testID="DeviceDetailsProp65Text"
          text={title}
          styleName="bodyRegular"
          customStyle={styles.title}
        />
        <View style={styles.row}>
          <View style={styles.icon}>{warningInfoIcon()}</View>
          <View testID="DeviceDetailsProp65HTML" style={styles.text}>
            <HtmlView
              html={text}
              baseStyle={words}
              tagsStyles={{ a: { ...ink, textDecorationLine: "none" } }}
              areLinksInert
            />
          </View>
        </View>
      </ScrollView>
    </View>
  );
}

/**
 * `flex: 1` gives the text the width that the icon leaves, so long lines wrap beside it.
 */
const styles = StyleSheet.create({
  panel: { minHeight: 120, maxWidth: 360, paddingBottom: Spacing.XL },
  content: { flexGrow: 1 },
  title: { marginHorizontal: Spacing.M },
  row: { flexDirection: "row", marginTop: Spacing.M, marginBottom: Spacing.L, marginEnd: Spacing.XL },
  icon: { marginHorizontal: Spacing.M },
  text: { flex: 1, minHeight: 48 },
});
