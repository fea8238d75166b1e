/*
 * Renders a marked text as one PlainText: markedRuns cuts it into runs, and these become plain
 * strings, bold spans or links that dial.
 */
import { openPhone } from "@quarvel/core/utils/urls";
import { PlainText, type TextWithStyleProps, textStyles } from "@quarvel/ui/library/text";
import { useColors } from "@quarvel/ui/theme";
import { type StyleProp, Text, type TextStyle } from "react-native";
import { markedRuns } from "./markedRuns";

interface MarkedTextProps extends Pick<TextWithStyleProps, "styleName" | "testID" | "accessibilityRole"> {
  text?: string;
  style?: StyleProp<TextStyle>;
}

/** A text of the support services with its bold spans and its numbers to dial. */
export function MarkedText({ text = "", styleName = "bodyRegular", style, ...others }: MarkedTextProps) {
  const { BLUE, HIGH_EMPHASIS } = useColors();
  // Takes just the family and weight of the heading, so bold words keep the size of the text
  // around them.
  const { fontFamily, fontWeight } = textStyles.headingMdBold;
  // Later styles win, so the caller's style can override the colour and the named style.
  return (
    <PlainText style={[{ color: HIGH_EMPHASIS }, styleName && textStyles[styleName], style]} {...others}>
      {markedRuns(text).map(({ kind, text: words }, index) => {
        // The index keeps keys apart when a text has several runs of one kind.
        const key = `${index}-${kind}`;
        if (kind === "plain") return words;
        if (kind === "bold")
          return (
            <Text key={key} style={{ fontFamily, fontWeight }}>
              {words}
            </Text>
          );
        // What remains is a phone run; its words are both shown and dialled.
        return (
          <Text key={key} accessibilityRole="link" onPress={() => openPhone(words)} style={{ color: BLUE }}>
            {words}
          </Text>
        );
      })}
    </PlainText>
  );
}
