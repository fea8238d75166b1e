/*
 * Shows the cost breakdown in a sheet: the sections scroll, except the last one, which is pinned
 * in the footer as the totals. The data's order therefore matters. The sheet's visibility and
 * closing are left to the parent, whose props are passed straight on to PlanSheet.
 */
import { useReportedWindow } from "@quarvel/core/analytics";
import { filterHtmlTags } from "@quarvel/core/utils/pure";
import { HubText } from "@quarvel/features/wireless/hub-parts";
import { LineDivider } from "@quarvel/ui/library/layout";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet } from "react-native";
import { costDetailsPageLoad } from "./analytics";
import { CostDetailsCollapsibleLine } from "./CostDetailsCollapsibleLine";
import type { CostDetailsData, CostSection } from "./costDetails";
import { PlanSheet, type SheetControl } from "./PlanSheet";

export function CostDetailsModal({
  costDetailsData,
  ...sheet
}: SheetControl & { costDetailsData: CostDetailsData }) {
  const { header, subHeader, sections = [], closeButtonTitle } = costDetailsData;
  // Sections A, B and C give A and B here and C as the totals. A single section goes to the footer
  // alone, and with no sections both the list and the footer stay empty.
  const scrolled = sections.slice(0, -1);
  const totals = sections.at(-1);

  // The hook is called on each render, but gets the page load only while the sheet is visible,
  // since the component stays mounted when hidden.
  useReportedWindow(sheet.isVisible ? costDetailsPageLoad : undefined);

  return (
    <PlanSheet
      {...sheet}
      title={header}
      titleTestID="costDetailsHeader"
      closeButtonTitle={closeButtonTitle}
      footer={totals && <CostDetailsTotalCharges section={totals} />}
    >
      <HubText
        testID="costDetailsSubHeader"
        text={filterHtmlTags(subHeader)[0]}
        colorKey="MEDIUM_EMPHASIS"
        accessibilityRole="header"
      />
      {scrolled.map((section, index) => (
        <CostDetailsSection key={index} section={section} isLastItem={index === scrolled.length - 1} />
      ))}
    </PlanSheet>
  );
}

const CostDetailsTotalCharges = ({ section }: { section: CostSection }) => (
  <>
    <LineDivider width="100%" color={useColors("GRAY_400")} />
    <CostDetailsSection section={section} />
  </>
);

/**
 * isLastItem is about the section, not the line: it removes the dividers of all its lines, because
 * the footer brings its own divider right after the last scrolled section.
 */
const CostDetailsSection = ({ section, isLastItem }: { section: CostSection; isLastItem?: boolean }) => (
  <>
    <HubText
      testID="costDetailsSectionHeader"
      text={section.sectionHeader}
      styleName="bodySmMedium"
      colorKey="MEDIUM_EMPHASIS"
      accessibilityRole="header"
      customStyle={styles.sectionHeader}
    />
    {section.collapsableRows?.map((line, index) => (
      <CostDetailsCollapsibleLine key={index} rowData={line} withDivider={!isLastItem} />
    ))}
  </>
);

const styles = StyleSheet.create({ sectionHeader: { marginTop: Spacing.M } });
