/*
 * Draws the headings and the smaller texts of the feature windows in the theme's colours, centred
 * on request. Only the title carries the header role, by which screen readers jump between
 * sections.
 */
import { TextWithStyle } from "@quarvel/ui/library/text";
import { useColors } from "@quarvel/ui/theme";

interface WordsProps {
  text?: string;
  isCentered?: boolean;
}

/**
 * Gives false when nothing is to be centred, which a style array skips.
 */
const centred = (isCentered = false) => isCentered && ({ textAlign: "center" } as const);

export function FeaturesTitle({ text, isCentered }: WordsProps) {
  const { HIGH_EMPHASIS } = useColors();
  return (
    <TextWithStyle
      accessibilityRole="header"
      text={text}
      styleName="headingMdBold"
      customStyle={[{ color: HIGH_EMPHASIS }, centred(isCentered)]}
    />
  );
}

export function FeaturesText({ text, isCentered }: WordsProps) {
  const { MEDIUM_EMPHASIS } = useColors();
  return (
    <TextWithStyle
      text={text}
      styleName="bodySmRegular"
      customStyle={[{ color: MEDIUM_EMPHASIS }, centred(isCentered)]}
    />
  );
}
