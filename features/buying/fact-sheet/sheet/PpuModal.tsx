/*
 * Shows the explanation of what a fact sheet is, in two looks that take the same props. Both first
 * merge the back end's labels with the app's own words. The older look then turns the row from
 * `getPpuModalAccordionItems` into a collapsible item whose open state it keeps itself, while
 * `PpuModalV2` puts the same expanded view into an `Accordion`. Whether the sheet is visible is up
 * to the parent: closing is only reported through `onClose`.
 */
import type { LinkClick } from "@quarvel/core/analytics";
import { labelsOver } from "@quarvel/core/i18n";
import { Accordion } from "@quarvel/ui/design-system/accordion";
import { CollapsibleItemTemplate } from "@quarvel/ui/library/choice/items";
import { Sheet } from "@quarvel/ui/page-pieces";
import { useColors } from "@quarvel/ui/theme";
import { useState } from "react";
import { text } from "../texts";
import {
  getPpuModalAccordionItems,
  PPUModalAccordionItemsExpandedView,
  type PpuModalLabels,
} from "./getPpuModalAccordionItems";

interface PpuModalProps {
  /** The back end's words, where it has some. */
  labels?: PpuModalLabels;
  isVisible: boolean;
  onClose: () => void;
  openAccordionLinkClick?: LinkClick;
}

/**
 * Each key names both a field of `PpuModalLabels` and a text under `buyingFactSheet.explanation`,
 * so a renamed key, or the capital S of `SubDescriptionAddressLabel`, has to change in both
 * places.
 */
function explanationOver(labels: PpuModalLabels | undefined): PpuModalLabels {
  const label = labelsOver(text, "buyingFactSheet.explanation", labels);
  return {
    descriptionTitleLabel: label("descriptionTitleLabel"),
    descriptionBodyLabel: label("descriptionBodyLabel"),
    subDescriptionFeesLabel: label("subDescriptionFeesLabel"),
    SubDescriptionAddressLabel: label("SubDescriptionAddressLabel"),
  };
}

/** Explains what a fact sheet is, in the older look. */
export function PpuModal({ labels, isVisible, onClose, openAccordionLinkClick }: PpuModalProps) {
  const { HIGH_EMPHASIS: color } = useColors();
  // One flag serves the whole list, which works because the list has a single row; a second row
  // would open and close along with the first. The flag lives outside of the `Sheet`, so a row
  // left open is still open when a mounted modal is shown again. The link click is handed over
  // only while the row is closed, so that closing it isn't reported as opening.
  const [isOpen, setIsOpen] = useState(false);
  const styles = { TextWithStyles: { color }, TextWithIcon: { color } };
  const items = getPpuModalAccordionItems({
    labels: explanationOver(labels),
    styles,
    iconColor: color,
    openAccordionLinkClick,
  });
  return (
    <Sheet headerText={text("buyingFactSheet.name")} isVisible={isVisible} onCloseModal={onClose}>
      {items.map(({ cardType, expandedView, expandedButtonLinkClick }) => (
        <CollapsibleItemTemplate
          key={cardType.body?.title}
          cardType={cardType}
          expandedView={expandedView}
          isSelected={isOpen}
          onPress={() => setIsOpen(!isOpen)}
          linkClickAnalytics={isOpen ? undefined : expandedButtonLinkClick}
        />
      ))}
    </Sheet>
  );
}

/** Explains what a fact sheet is. */
export function PpuModalV2({ labels, isVisible, onClose }: PpuModalProps) {
  const { HIGH_EMPHASIS: color } = useColors();
  const styles = { TextWithStyles: { color }, TextWithIcon: { color } };
  const words = explanationOver(labels);
  return (
    <Sheet headerText={text("buyingFactSheet.name")} isVisible={isVisible} onCloseModal={onClose}>
      <Accordion headerText={words.descriptionTitleLabel ?? ""} withHeaderPadding={false}>
        <PPUModalAccordionItemsExpandedView labels={words} styles={styles} iconColor={color} />
      </Accordion>
    </Sheet>
  );
}
