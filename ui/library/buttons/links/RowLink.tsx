/*
 * Renders a centred link with a trailing arrow and tells the caller which link was pressed by
 * passing its index. The same index is appended to the generated test ids, so that links in a list
 * can be told apart. Text and arrow are blue by default, but the caller's styles come later and
 * can change that.
 */
import { RightArrow } from "@quarvel/ui/library/nav-buttons";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { FontSize, FontsFamily, Spacing, useColors } from "@quarvel/ui/theme";
import { type ImageStyle, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import { linkImageTestId, linkTestId, linkTextTestId } from "./testIds";

type RowLinkProps = {
  text?: string;
  /** Without it the link is disabled. */
  onPress?: (index: number) => void;
  /** The position in a list of links. */
  index?: number;
  /**
   * Replaces the id of the whole link, number included; the text and the arrow keep their
   * generated ids.
   */
  testID?: string;
  accessibilityLabel?: string;
  customStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  arrowStyle?: StyleProp<ImageStyle>;
};

/** A link with an arrow, often one of several. */
export function RowLink({
  text,
  onPress,
  index = -1,
  testID,
  accessibilityLabel,
  customStyle,
  textStyle,
  arrowStyle,
}: RowLinkProps) {
  const { BLUE } = useColors();
  // Index 2 turns "RowLink" into "RowLink-2"; the default of -1 stands for no list and leaves the
  // id bare, while 0 counts as a real position.
  const numbered = (id: string) => (index >= 0 ? `${id}-${index}` : id);
  return (
    <Touchable
      accessibilityRole="link"
      accessibilityLabel={accessibilityLabel}
      testID={testID || numbered(linkTestId)}
      disabled={!onPress}
      onPress={() => onPress?.(index)}
      style={[styles.row, customStyle]}
    >
      <TextWithStyle
        text={text}
        testID={numbered(linkTextTestId)}
        customStyle={[styles.text, { color: BLUE }, textStyle]}
      />
      <RightArrow
        testID={numbered(linkImageTestId)}
        style={[styles.arrow, { tintColor: BLUE }, arrowStyle]}
      />
    </Touchable>
  );
}
RowLink.displayName = "RowLink";

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignSelf: "stretch", alignItems: "center", justifyContent: "center" },
  text: { flexShrink: 1, fontFamily: FontsFamily.SANS_MEDIUM, fontSize: FontSize.M },
  arrow: { width: 9, height: 16, marginLeft: Spacing.XS },
});
