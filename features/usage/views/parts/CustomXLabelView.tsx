import type { GraphLabelProps } from "@quarvel/ui/design-system/graph";
import { Text } from "@quarvel/ui/design-system/text";
import { useColors } from "@quarvel/ui/design-system/tokens";

/** The words under a bar on a blue ground: the first line medium, the others regular. */
export function CustomXLabelView({ text = "" }: GraphLabelProps) {
  const color = useColors("fixedTextInverseBody");
  return text
    .split("\n")
    .map((line, index) => (
      <Text
        key={index}
        text={line}
        styleName={index === 0 ? "bodyXsMedium" : "bodyXsRegular"}
        allowFontScaling={false}
        customStyle={{ color, textAlign: "center" }}
      />
    ));
}
