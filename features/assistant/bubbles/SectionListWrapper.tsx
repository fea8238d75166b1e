/*
 * Puts a heading over a rounded, bordered box. `SectionFrame` is exported as well, for a box
 * without the heading, and both take their styles from one hook.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, BorderWidth, getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { View } from "react-native";

interface SectionListWrapperProps {
  title: string;
  testID?: string;
  /**
   * Placed in the frame as they are; lines between rows are left to the children.
   */
  children: ReactNode;
}

/** A title over a frame of rows. */
export function SectionListWrapper({ title, testID, children }: SectionListWrapperProps) {
  const styles = useStyles();
  return (
    <View testID={testID} style={styles.section}>
      <Text
        accessibilityRole="header"
        accessibilityLabel={title}
        styleName="headingSmBold"
        text={title}
        customStyle={styles.title}
      />
      <SectionFrame>{children}</SectionFrame>
    </View>
  );
}

export function SectionFrame({ children }: { children: ReactNode }) {
  // The frame hides overflow, so the square corners of a row cannot show outside the rounded
  // border.
  return <View style={useStyles().frame}>{children}</View>;
}

const useStyles = getStylesWithColorsHook((colors) => ({
  section: { gap: Space.sm },
  title: { color: colors.textHeading },
  frame: {
    overflow: "hidden",
    borderRadius: BorderRadius._16,
    borderWidth: BorderWidth.md,
    borderColor: colors.fixedBrandBlue,
    backgroundColor: colors.textInverseBody,
  },
}));
