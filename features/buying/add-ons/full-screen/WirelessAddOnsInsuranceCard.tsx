/*
 * Lets the customer choose a protection on the newer page and read what it covers. The options and
 * the choice come from `useProtectionChoice`, as on the older page, but the details open in a
 * sheet whose state is kept here. The header's link opens that sheet, and `reportedSheet` is given
 * the function that closes it along with the page load to report.
 */
import { reportedSheet } from "@quarvel/core/analytics";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Sheet } from "@quarvel/ui/page-pieces";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Insurances } from "../protection/Insurances";
import { InsuranceTooltip } from "../protection/InsuranceTooltip";
import type { ProtectionCardAnalytics, ProtectionCardData } from "../protection/protection";
import { useProtectionChoice } from "../protection/useProtectionChoice";
import { text } from "../texts";
import { WirelessAddOnsHeader } from "./WirelessAddOnsHeader";

interface InsuranceCardProps {
  data?: ProtectionCardData;
  analytics?: ProtectionCardAnalytics;
}

/** Stands first on the page, under the see-through header. */
export function WirelessAddOnsInsuranceCard({ data = {}, analytics }: InsuranceCardProps) {
  const { options, selectedId, choose } = useProtectionChoice(data, analytics);
  const [areDetailsOpen, setAreDetailsOpen] = useState(false);
  const { details = {}, fullRetailPrice } = data;
  // Comes after both hooks, whose order must not depend on the options.
  if (options.length === 0) return null;
  // An empty list of tooltips counts as none, so a deductible or at least one tooltip is needed
  // for the link to show.
  const hasDetails = !!details.tooltips?.length || !!details.deductible;
  // The label "See more" becomes "[[See more]]", which the header makes pressable. Without details
  // this is false, and the `|| undefined` below turns that into no line. An `extraInfo` from the
  // back end takes the place of this link.
  const wayToDetails = hasDetails && `[[${details.linkLabel || text("buyingAddOns.whatIsCovered")}]]`;

  // `fullRetailPrice` goes to the listed tooltips, but not to the one for the deductible. The
  // list's keys are positions, as the tooltips are drawn in the order they came.
  return (
    <View style={styles.card}>
      <WirelessAddOnsHeader
        title={data.title}
        text={data.description}
        extraInfo={data.extraInfo || wayToDetails || undefined}
        onLegalLinkClick={() => setAreDetailsOpen(true)}
      />
      <Insurances insurances={options} selectedInsuranceId={selectedId} onSelectInsurance={choose} />
      <Sheet
        isVisible={areDetailsOpen}
        headerText={details.title}
        {...reportedSheet({ pageLoad: analytics?.detailsPageLoad }, () => setAreDetailsOpen(false))}
      >
        <View style={styles.details}>
          {details.tooltips?.map((tooltip, index) => (
            <InsuranceTooltip key={index} {...tooltip} fullRetailPrice={fullRetailPrice} />
          ))}
          <InsuranceTooltip heading={details.deductibleTitle} content={details.deductible} />
        </View>
      </Sheet>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: Space.lg, paddingVertical: Space.xl },
  details: { gap: Space.md, paddingBottom: Space.lg },
});
