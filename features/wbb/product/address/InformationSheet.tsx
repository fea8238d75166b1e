/*
 * Lays out titled sections of feed text in an action sheet, with room for an action beneath them.
 * The first section leads: it has the larger heading, and its title is also what the sheet is
 * called for accessibility.
 */
import { Space } from "@quarvel/ui/design-system/tokens";
import { QuarvelActionSheet, type QuarvelActionSheetProps } from "@quarvel/ui/library/sheet";
import { Words } from "@quarvel/ui/page-pieces";
import { Fragment, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { paragraphsOf } from "../feedText";
import { actionSheetContentTestId } from "../testIds";

interface InformationSection {
  title?: string;
  /** As the feed writes it: its paragraphs are parted by an escape. */
  description?: string;
}

interface InformationSheetProps extends Pick<QuarvelActionSheetProps, "id" | "onOpen" | "onClose"> {
  /**
   * Titles serve as React keys, so two sections must not share one; a section without a title goes
   * by its index. With an empty list the sheet has no accessibility label and shows just the
   * children.
   */
  sections: InformationSection[];
  /** What can be done about it. */
  children?: ReactNode;
}

/** Explains something of the flow; `SheetManager` shows it by its id. */
export const InformationSheet = ({ sections, children, ...sheet }: InformationSheetProps) => (
  <QuarvelActionSheet {...sheet} gestureEnabled accessibilityLabel={sections[0]?.title}>
    <View testID={actionSheetContentTestId} style={styles.content}>
      {sections.map(({ title, description }, index) => (
        <Fragment key={title ?? String(index)}>
          <Words isTitle styleName={index === 0 ? "headingLgBold" : "headingSmBold"} text={title} />
          {paragraphsOf(description).map((paragraph) => (
            <Words key={paragraph} styleName="bodyBaseRegular" color="textBodySubtle" text={paragraph} />
          ))}
        </Fragment>
      ))}
      {children && <View style={styles.action}>{children}</View>}
    </View>
  </QuarvelActionSheet>
);

/**
 * The padding of `action` adds to the `gap` of `content`, so the action stands twice `Space.sm`
 * below what precedes it.
 */
const styles = StyleSheet.create({
  action: { paddingTop: Space.sm },
  content: { gap: Space.sm, paddingHorizontal: Space.lg, paddingBottom: Space.lg },
});
