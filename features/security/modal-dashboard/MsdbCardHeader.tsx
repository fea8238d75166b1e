/*
 * Renders a card's heading with its description below, both turned from label markup into text
 * without tags first.
 */
import { filterHtmlTags } from "@quarvel/core/utils/pure";
import { msdbTestIds } from "@quarvel/features/security/pieces";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";

interface MsdbCardHeaderProps {
  title?: string;
  cardDescription?: string;
}

/**
 * The filter gives back a list of pieces, which are joined with nothing between them, so any space
 * between two words has to be in the pieces already.
 */
const plain = (html: string | undefined) => filterHtmlTags(html).join("");

export default function MsdbCardHeader({ title, cardDescription }: MsdbCardHeaderProps) {
  const { HIGH_EMPHASIS, GRAY_600 } = useColors();
  return (
    <View testID="msdbCardHeader" style={{ gap: Spacing["2XS"] }}>
      <TextWithStyle
        testID={msdbTestIds.msdbCardTitle}
        accessibilityRole="header"
        text={plain(title)}
        styleName="headingSmBold"
        customStyle={{ color: HIGH_EMPHASIS }}
      />
      <TextWithStyle
        testID={msdbTestIds.msdbCardDescription}
        text={plain(cardDescription)}
        styleName="bodySmRegular"
        customStyle={{ color: GRAY_600 }}
      />
    </View>
  );
}
