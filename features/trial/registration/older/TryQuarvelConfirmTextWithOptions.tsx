import type { LegalData, LegalLink } from "@quarvel/features/trial/names";
import { PlainText, textStyles } from "@quarvel/ui/library/text";
import { useColors } from "@quarvel/ui/theme";
import type { ReactNode } from "react";

interface TextWithOptionsProps extends Omit<LegalData, "linkUrl"> {
  /** What a press on a link does, by the link's id. */
  linkActions?: Record<string, (link: LegalLink) => void>;
}

/** A text with "{{places}}" for bold words and links. One that nothing is known for stays as it is. */
export function TryQuarvelConfirmTextWithOptions({
  text,
  boldTexts = [],
  linkTexts = [],
  linkActions,
}: TextWithOptionsProps) {
  const { MEDIUM_EMPHASIS: color, BLUE } = useColors();
  const bold = new Map(boldTexts.map((entry) => [`{{${entry.id}}}`, entry.text]));
  const links = new Map(linkTexts.map((entry) => [`{{${entry.id}}}`, entry]));

  function draw(piece: string, index: number): ReactNode {
    const link = links.get(piece);
    if (bold.has(piece) || !link) {
      const style = bold.has(piece) ? textStyles.bodySmMedium : textStyles.bodySmRegular;
      return (
        <PlainText key={index} style={[style, { color }]}>
          {bold.get(piece) ?? piece}
        </PlainText>
      );
    }
    return (
      <PlainText
        key={index}
        accessibilityRole="link"
        onPress={() => linkActions?.[link.id]?.(link)}
        style={[textStyles.bodySmMedium, { color: BLUE }]}
      >
        {link.text}
      </PlainText>
    );
  }

  return <PlainText>{text.split(/(\{\{.*?\}\})/).map(draw)}</PlainText>;
}
