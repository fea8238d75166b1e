/*
 * Renders a list message as titled groups of lines followed by summaries, by sorting the values of
 * one record by shape.
 */
import { Summary } from "@quarvel/features/assistant/bubbles";
import { Text } from "@quarvel/ui/design-system/text";
import { View } from "react-native";
import { layout } from "../answer/layout";
import type { ListMessageRecord } from "../records";

/** Titled lines first, then the message, wherever it stood among them. */
export function ListMessage({ values }: { values: ListMessageRecord }) {
  // A message that is not an array gives no summaries.
  const summaryMessages = Array.isArray(values.message) ? values.message : [];
  // Keeps only plain objects, in property order. Given an object, a string and the message array,
  // one group results; the null check matters because typeof null is also "object".
  const listItems = Object.values(values).flatMap((value) =>
    value && typeof value === "object" && !Array.isArray(value) ? [value] : [],
  );

  return (
    <View aria-live="polite" style={layout.column}>
      {listItems.map(({ CardTitle, Value = [] }, index) => (
        <View key={index} style={layout.lines}>
          {!!CardTitle && <Text styleName="bodyBaseMedium" text={CardTitle} />}
          {Value.map((line, position) => (
            <Text key={position} styleName="bodyBaseRegular" text={line} />
          ))}
        </View>
      ))}
      {summaryMessages.map((line, index) => (
        <Summary key={index} text={line} />
      ))}
    </View>
  );
}
