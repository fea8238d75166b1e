/*
 * Shows the highlighter with a phrase, with separate words and with words marked in the content.
 */
import { Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { getBoldWord, getCleanText } from "./findTextToHighlight";
import { TextHighlighter } from "./TextHighlighter";

/**
 * Both helpers read this same text: one yields "50%|today" to search for, the other takes the
 * braces out of what is shown.
 */
const MARKED = "Save {{50%}} on accessories, only {{today}}.";

export default function TextHighlighterSheet() {
  const { FULL_WIDTH_CARD, BLUE } = useColors();
  return (
    <View style={{ padding: Spacing.L, gap: Spacing.XS, backgroundColor: FULL_WIDTH_CARD }}>
      <TextHighlighter textToHighlight="Pay my bill, payment history" searchWords="pay" />
      <TextHighlighter
        textToHighlight="Pay my bill, bill history"
        searchWords="my bill"
        matchWordsSeparately
      />
      <TextHighlighter
        textToHighlight={getCleanText(MARKED)}
        searchWords={getBoldWord(MARKED)}
        highlightTextColor={BLUE}
      />
    </View>
  );
}
