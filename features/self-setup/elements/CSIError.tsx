/*
 * Prints the type of an element in the urgent text colour, as a visible message in the card.
 */
import type { ElementProps } from "@quarvel/frame/adaptive-cards";
import { Text } from "@quarvel/ui/design-system/text";
import { useColors } from "@quarvel/ui/design-system/tokens";
import { SupportElements } from "../document/vocabulary";
import { csiCardIds } from "./testIds";

/** Stands in the place of an element that the flow cannot draw. */
export function CSIError({ data: { type } }: ElementProps) {
  const { textUrgent } = useColors();
  // For a type X in SupportElements the message ends in "- Container type is not supported", for
  // others it reads "X" is not supported.
  const reason = SupportElements.includes(type) ? "- Container type is not supported" : "is not supported";
  return (
    <Text
      text={`"${type}" ${reason}`}
      styleName="bodyBaseRegular"
      customStyle={{ color: textUrgent, textAlign: "center" }}
      testID={csiCardIds.error}
    />
  );
}
