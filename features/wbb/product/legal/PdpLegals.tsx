/*
 * Stacks the fact sheet card and the terms in one measured container, each behind its own flag.
 * The ref, the labels and the updater go on to the card as they come, while the card's analytics
 * are worked out here from the cached ones.
 */
import { ServiceFactSheetCard, type ServiceFactSheetCardProps } from "@quarvel/features/buying/fact-sheet";
import { useCachedWbbAnalytics } from "@quarvel/features/wbb/feed";
import { Space } from "@quarvel/ui/design-system/tokens";
import type { Ref } from "react";
import { type LayoutChangeEvent, StyleSheet, View } from "react-native";
import { productTestIds, wbbSfsId } from "../testIds";
import { getPdpServiceFactSheetAnalytics } from "./factSheetAnalytics";
import { PdpTermsAndConditions } from "./PdpTermsAndConditions";

interface PdpLegalsProps {
  /** Told the block's size, so that the page can scroll to it and knows when it was read. */
  setAnchor: (event: LayoutChangeEvent) => void;
  /**
   * Takes away the card alone. The container stays even with both flags off, so setAnchor still
   * hears of its layout.
   */
  shouldDisplaySFS: boolean;
  shouldDisplayTerms: boolean;
  serviceFactSheetRef?: Ref<View>;
  serviceFactSheetLabels?: ServiceFactSheetCardProps["serviceFactSheetLabels"];
  /**
   * The card's way to tell of its loading. The product page passes the updater from useLegals,
   * which counts the sheet as loading until it is told otherwise; without it, a page with a sheet
   * would never let anyone go on.
   */
  sfsExternalUpdater?: ServiceFactSheetCardProps["sfsExternalUpdater"];
}

/** What one has to have seen before ordering: the plan's fact sheet and the terms. */
export function PdpLegals({
  setAnchor,
  shouldDisplaySFS,
  shouldDisplayTerms,
  serviceFactSheetRef,
  serviceFactSheetLabels,
  sfsExternalUpdater,
}: PdpLegalsProps) {
  const analytics = useCachedWbbAnalytics();
  return (
    <View testID={productTestIds.pdpLegalsContainerTestId} onLayout={setAnchor} style={styles.legals}>
      {shouldDisplaySFS && (
        <ServiceFactSheetCard
          ref={serviceFactSheetRef}
          sfsBaseId={wbbSfsId}
          sfsExternalUpdater={sfsExternalUpdater}
          serviceFactSheetLabels={serviceFactSheetLabels}
          serviceFactSheetAnalytics={getPdpServiceFactSheetAnalytics(analytics)}
        />
      )}
      {shouldDisplayTerms && <PdpTermsAndConditions />}
    </View>
  );
}

/**
 * The bottom padding is part of the height that setAnchor reports, so a change to it shifts the
 * share of the block that counts as seen.
 */
const styles = StyleSheet.create({
  legals: { gap: Space.md, paddingHorizontal: Space.lg, paddingBottom: Space.lg },
});
