/*
 * Offers accessories on the upgrade's page and keeps the choice in the page's shared state as
 * `selectedAccessory`, together with whether it is valid.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { type AccessoriesCardData, AccessoriesList } from "@quarvel/features/buying/add-ons";
import { useUpdateSkeletonState } from "@quarvel/frame/pages/skeleton-page/context";
import { useEffect } from "react";

interface AccessoriesCardProps {
  data?: AccessoriesCardData & { isShowAccessoriesCard?: boolean };
}

/** Accessories that come along. Where none are offered, the order has none and nothing is left open. */
export function NativePdpAccessoriesCard({ data }: AccessoriesCardProps) {
  const share = useUpdateSkeletonState();
  const isOn = useFeatureFlagEnabled("SVC_DEVICE_CONFIG_ACCESSORIES");
  // Both the feature flag and the card's own data must agree; while the data is absent, the card
  // counts as not shown.
  const isShown = isOn && !!data?.isShowAccessoriesCard;
  useEffect(() => {
    // Writes an empty but valid choice, which also replaces one made before the card went away.
    if (!isShown) share({ selectedAccessory: { selectedAccessories: [], isValid: true } });
  }, [isShown, share]);
  if (!isShown) return null;
  return (
    <AccessoriesList
      {...data}
      updateContextWithCardData={share}
      setAccessoriesToSend={(selectedAccessories, isValid) =>
        share({ selectedAccessory: { selectedAccessories, isValid } })
      }
    />
  );
}
