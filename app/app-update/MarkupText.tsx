import { hasTags, parseHtmlEntities } from "@quarvel/core/utils/pure";
import { Text } from "@quarvel/ui/design-system/text";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { HtmlRenderContent } from "@quarvel/ui/library/html";

interface MarkupTextProps {
  text: string;
  styleName: "headingLgBold" | "bodyBaseRegular";
  isHeader?: boolean;
}

/** A centred text that the server may have marked up; plain ones need no HTML to be loaded for them. */
export function MarkupText({ text, styleName, isHeader }: MarkupTextProps) {
  const { textHeading, textBody } = useColors();
  const customStyle = { color: isHeader ? textHeading : textBody, textAlign: "center" } as const;
  if (hasTags(text)) return <HtmlRenderContent htmlText={text} customStyle={customStyle} />;
  return (
    <Text
      styleName={styleName}
      accessibilityRole={isHeader ? "header" : undefined}
      text={parseHtmlEntities(text)}
      customStyle={customStyle}
    />
  );
}
