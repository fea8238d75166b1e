import { featureFlagsManager } from "@quarvel/core/flags";
import { useBackHandler } from "@quarvel/core/utils/hooks";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { MainStackScreenName } from "@quarvel/frame/navigation/screen-names";
import { ForceUpgradeSkeletonLoader } from "@quarvel/frame/pages/card-factory/placeholders";
import { useSkeletonSelector } from "@quarvel/frame/pages/skeleton-page/context";
import { SkeletonPage } from "@quarvel/frame/pages/skeleton-page/page";
import { useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import type { ReactElement } from "react";
import { ForceUpgradeCard, ForceUpgradeCardNew } from "./ForceUpgradeCard";
import { FALLBACK_LABELS } from "./fallbackLabels";
import { FORCE_UPGRADE_PAGE_NAME, FORCE_UPGRADE_SKELETON_ID } from "./names";

/** The forced update as the server words it. There is no way back from here. */
export function ForceUpgradePage() {
  // True tells the back handler that the press is dealt with, so nothing further happens.
  useBackHandler(() => true);
  const isNewFlow = featureFlagsManager.getFeatureFlag("SVC_FORCE_UPGRADE_NEW_FLOW");
  const Card = isNewFlow ? ForceUpgradeCardNew : ForceUpgradeCard;
  const ownCard = <Card cardLabels={FALLBACK_LABELS} />;
  return (
    <SkeletonPage
      pageName={FORCE_UPGRADE_PAGE_NAME}
      skeletonId={FORCE_UPGRADE_SKELETON_ID}
      CustomSkeletonPage={ForceUpgradeSkeletonLoader}
      scrollEnabled={useIsTextLarge()}
      redirectToMainPage={() => rootNavigation.navigate(MainStackScreenName.MAIN_PAGE)}
      errorPage={ownCard}
      emptyPage={ownCard}
      hidesNoCard
      ListFooterComponent={<InPlaceOfEmptyCard>{ownCard}</InPlaceOfEmptyCard>}
    />
  );
}

/** The server may list a card and then send nothing for it. */
function InPlaceOfEmptyCard({ children }: { children: ReactElement }) {
  // Both a missing list and an empty one give false, and React draws nothing for false. One empty
  // card is enough to bring the footer's card up.
  const hasEmptyCard = useSkeletonSelector(({ emptyCards }) => Boolean(emptyCards?.length));
  return hasEmptyCard && children;
}
