/*
 * Draws one question that opens to its answer, on the design system's accordion. That section
 * hands over the chevron, and the header row places it after the optional icon and the question.
 * The answer and its legal text are the section's content, and optional lines stand outside it.
 * The section's own paddings are switched off, so the spacing comes from the styles at the end.
 */
import { Accordion as Section } from "@quarvel/ui/design-system/accordion";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { BorderRadius, getStylesWithColorsHook, Spacing } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { View } from "react-native";
import { AccordionTestIds } from "./accordionTestIds";
import { Divider } from "./Divider";
import { FormattedText } from "./FormattedText";

/** A question and its answer, as help pages have them. */
export type AccordionItemRecord = {
  /**
   * Also goes into the button's test id and, in Accordion, into the React key, where the position
   * keeps two equal questions apart.
   */
  header: string;
  /** May hold bold words and links. */
  descriptiveText: string;
  legalText?: string;
  /**
   * Without an icon the two backplate settings below have no effect.
   */
  headerIcon?: ReactNode;
  hasHeaderIconBackplate?: boolean;
  /**
   * Counts only together with hasHeaderIconBackplate; left out, the plate is UTILITY_BLUE.
   */
  headerIconBackplateColor?: string;
  hasTopDivider?: boolean;
  hasBottomDivider?: boolean;
  /**
   * Reaches the descriptive text only; the legal text gets no link handler.
   */
  onLinkClick?: (link: string, index: number) => void;
};

export function AccordionItem({
  header,
  descriptiveText,
  legalText,
  headerIcon,
  hasHeaderIconBackplate = false,
  headerIconBackplateColor,
  hasTopDivider = false,
  hasBottomDivider = false,
  onLinkClick,
}: AccordionItemRecord) {
  const styles = useStyles();
  // Without a colour this is a falsy entry, which React Native skips in a style list. With one it
  // comes after iconContainer and replaces the background there.
  const backplate = headerIconBackplateColor && { backgroundColor: headerIconBackplateColor };
  return (
    <View testID={AccordionTestIds.container}>
      {hasTopDivider && <Divider customStyle={styles.divider} />}
      <Section
        variation="custom"
        withHeaderPadding={false}
        withContentPadding={false}
        withBottomContentPadding={false}
        headerComponent={({ ChevronIcon }) => (
          <View testID={AccordionTestIds.getAccordionButtonTestId(header)} style={styles.iconHeaderContainer}>
            {headerIcon && (
              <View style={hasHeaderIconBackplate && [styles.iconContainer, backplate]}>{headerIcon}</View>
            )}
            <TextWithStyle text={header} styleName="headingSmMedium" customStyle={styles.headerText} />
            {ChevronIcon}
          </View>
        )}
      >
        <View style={styles.bottomTextContainer}>
          <FormattedText text={descriptiveText} onLinkClick={onLinkClick} />
          <TextWithStyle text={legalText} styleName="legalRegular" customStyle={styles.legalText} />
        </View>
      </Section>
      {hasBottomDivider && <Divider customStyle={styles.divider} />}
    </View>
  );
}

/**
 * The question's flex of 1 takes the room that the icon and chevron leave, which holds the chevron
 * at the row's end and lets a long question wrap.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  iconHeaderContainer: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    gap: Spacing.M,
    paddingVertical: Spacing.L,
  },
  iconContainer: {
    alignSelf: "flex-start",
    padding: Spacing.M,
    borderRadius: BorderRadius.M,
    backgroundColor: colors.UTILITY_BLUE,
  },
  headerText: { flex: 1, color: colors.HIGH_EMPHASIS },
  bottomTextContainer: { gap: Spacing.M, paddingBottom: Spacing.L },
  legalText: { color: colors.MEDIUM_EMPHASIS },
  // Items stand inside the page's inset; their lines run through it.
  divider: { marginTop: 0, marginBottom: 0, marginHorizontal: -Spacing.M },
}));
