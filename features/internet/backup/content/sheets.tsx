/*
 * Shows the backup questions and terms in sheets. `IBFaqButton` owns whether its sheet is open,
 * while the two modals leave that to their caller through `isVisible` and `onClose`. The HTML of
 * both passes through `Prose`, which gives it the app's text style and colour.
 */
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { useFontScale } from "@quarvel/platform/appearance";
import { Accordion } from "@quarvel/ui/design-system/accordion";
import { Button } from "@quarvel/ui/design-system/button";
import { scaleTextStyle, textStyles } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { HtmlView, orderedListStyles, transformOrderedListsForV5 } from "@quarvel/ui/library/html";
import { Sheet } from "@quarvel/ui/page-pieces";
import { useState } from "react";
import { Platform, StyleSheet } from "react-native";
import type { BackupAgreement, FaqContent } from "./content";
import { transformFaqItemsToAccordionData } from "./faq";

interface SheetProps {
  isVisible: boolean;
  onClose: () => void;
}

/**
 * `Platform.OS` is lower case, as the filter needs: it lowers only the type of the question. The
 * question also serves as the key, so it must occur once in the list.
 */
export function IBFaqModal({ faq, isVisible, onClose }: SheetProps & { faq?: FaqContent }) {
  return (
    <Sheet headerText={faq?.title} isVisible={isVisible} onCloseModal={onClose}>
      {transformFaqItemsToAccordionData(faq?.items ?? [], Platform.OS).map((entry) => (
        <Accordion
          key={entry.header}
          headerText={entry.header}
          showTopDivider={entry.hasTopDivider}
          showBottomDivider={entry.hasBottomDivider}
          withHeaderPadding={false}
          withContentPadding={false}
        >
          <Prose html={entry.descriptiveText} />
        </Accordion>
      ))}
    </Sheet>
  );
}

/** A button with the sheet that it opens. */
export function IBFaqButton({ faq }: { faq?: FaqContent }) {
  const [isOpen, setIsOpen] = useState(false);
  // Stays below `useState`, since hooks must run on every render in the same order.
  if (!faq?.items?.length) return null;
  const { label, analytics } = faq.cta ?? {};

  function open() {
    reportClick(analytics?.linkClick);
    setIsOpen(true);
  }
  return (
    <>
      <Button variant="secondary" label={label} onPress={open} />
      <IBFaqModal faq={faq} isVisible={isOpen} onClose={() => setIsOpen(false)} />
    </>
  );
}

export function IBTNCModal({ terms, isVisible, onClose }: SheetProps & { terms?: BackupAgreement }) {
  return (
    <Sheet headerText={terms?.title} isVisible={isVisible} onCloseModal={onClose}>
      <Prose html={terms?.content ?? ""} />
    </Sheet>
  );
}

/**
 * Outside the component, so that each render passes the same object.
 */
const TAGS = { p: { marginTop: 0, marginBottom: Space.sm } };

function Prose({ html }: { html: string }) {
  const words = scaleTextStyle(textStyles.bodyBaseRegular, useFontScale());
  // Merged into one plain object, with the theme's colour laid over the scaled text style.
  const baseStyle = StyleSheet.flatten([words, { color: useColors("textBody") }]);
  return (
    <HtmlView
      html={transformOrderedListsForV5(html)}
      baseStyle={baseStyle}
      tagsStyles={TAGS}
      classesStyles={orderedListStyles}
    />
  );
}
