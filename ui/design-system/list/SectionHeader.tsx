/*
 * Renders a title that screen readers announce as a heading. A caller may change its text style,
 * while colour and spacing come from the theme here.
 */
import { Text, type TextProps } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";

export type SectionHeaderProps = {
  title?: string;
  /**
   * Read out in place of the title, for when the written words alone are not clear enough.
   */
  sectionAccessibilityLabel?: string;
  sectionHeaderStyleName?: TextProps["styleName"];
};

/** The title over a group of rows. */
export function SectionHeader({
  title,
  sectionAccessibilityLabel,
  sectionHeaderStyleName = "headingXsBold",
}: SectionHeaderProps) {
  const styles = useStyles();
  return (
    <Text
      text={title}
      styleName={sectionHeaderStyleName}
      accessibilityRole="header"
      accessibilityLabel={sectionAccessibilityLabel}
      customStyle={styles.title}
    />
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  title: {
    color: colors.textHeading,
    paddingVertical: Space.sm,
    marginTop: Space.sm,
    marginBottom: Space._2Xs,
  },
}));
