import type { LinkClick } from "@quarvel/core/analytics";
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
  labels: PpuModalLabels;
  isVisible: boolean;
  onClose: () => void;
  openAccordionLinkClick?: LinkClick;
}

/** Explains what a fact sheet is, in the older look. */
export function PpuModal({ labels, isVisible, onClose, openAccordionLinkClick }: PpuModalProps) {
  const { HIGH_EMPHASIS: color } = useColors();
  const [isOpen, setIsOpen] = useState(false);
  const styles = { TextWithStyles: { color }, TextWithIcon: { color } };
  const items = getPpuModalAccordionItems({ labels, styles, iconColor: color, openAccordionLinkClick });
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
  return (
    <Sheet headerText={text("buyingFactSheet.name")} isVisible={isVisible} onCloseModal={onClose}>
      <Accordion headerText={labels.descriptionTitleLabel ?? ""} withHeaderPadding={false}>
        <PPUModalAccordionItemsExpandedView labels={labels} styles={styles} iconColor={color} />
      </Accordion>
    </Sheet>
  );
}
