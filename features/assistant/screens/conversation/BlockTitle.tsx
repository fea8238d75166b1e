/*
 * Draws a title as a heading of level 3, with the same vertical margin on both sides and an
 * optional test id.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";

export function BlockTitle({ text, testID }: { text: string; testID?: string }) {
  const color = useColors("textHeading");
  return (
    <Text
      testID={testID}
      accessibilityRole="header"
      aria-level={3}
      styleName="headingSmMedium"
      text={text}
      customStyle={{ color, marginVertical: Space.xs }}
    />
  );
}
