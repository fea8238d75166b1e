/*
 * Draws one outer text with the matching pieces nested in it as bold texts, so that the whole
 * still wraps as a single paragraph. findTextToHighlight does the cutting, and its pieces are
 * drawn in their order, the plain ones as bare strings that take the outer style.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";
import { PlainText } from "@quarvel/ui/library/text";
import { FontSize, FontsFamily, FontWeight, useColors } from "@quarvel/ui/theme";
import type { StyleProp, TextStyle } from "react-native";
import { findTextToHighlight } from "./findTextToHighlight";

type TextHighlighterProps = {
  textToHighlight: string;
  searchWords?: string;
  /** Looks for each word on its own, not for the phrase. */
  matchWordsSeparately?: boolean;
  /**
   * Applies to the plain pieces as well as the bold ones.
   */
  highlightTextColor?: string;
  overrideTextStyle?: StyleProp<TextStyle>;
  overrideHighlightedTextStyle?: StyleProp<TextStyle>;
  testID?: string;
};

/**
 * Every bold piece carries the same id, so a query can find several.
 */
export const testHighlighterTestIds = createIdsMap(["textHiglight"], "TestHighlighter");

/** A text with every search word in bold. */
export function TextHighlighter({
  textToHighlight,
  searchWords,
  matchWordsSeparately,
  highlightTextColor,
  overrideTextStyle,
  overrideHighlightedTextStyle,
  testID,
}: TextHighlighterProps) {
  const { HIGH_EMPHASIS } = useColors();
  const pieces = findTextToHighlight(textToHighlight ?? "", searchWords, matchWordsSeparately);
  // Without a colour this stays falsy, and style arrays skip falsy entries.
  const color = highlightTextColor && { color: highlightTextColor };
  return (
    <PlainText testID={testID} style={[TEXT, { color: HIGH_EMPHASIS }, color, overrideTextStyle]}>
      {pieces.map(({ highlight, text }, position) =>
        highlight ? (
          <PlainText
            key={position}
            testID={testHighlighterTestIds.textHiglight}
            style={[BOLD, color, overrideHighlightedTextStyle]}
          >
            {text}
          </PlainText>
        ) : (
          text
        ),
      )}
    </PlainText>
  );
}

/**
 * Declared below the component, which reads it only while rendering, when the module has loaded.
 */
const TEXT: TextStyle = { fontFamily: FontsFamily.SANS_REGULAR, fontSize: FontSize.M };
const BOLD: TextStyle = { fontFamily: FontsFamily.SANS_BOLD, fontWeight: FontWeight.BOLD };
