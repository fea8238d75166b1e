import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { AccessoriesList, accessoriesOffer } from "@quarvel/features/buying/add-ons";
import { useUpdateSkeletonState } from "@quarvel/frame/pages/skeleton-page/context";
import { useMemo } from "react";
import { useUpgrade } from "./usePhone";

/** What goes well with a new phone. */
export function Accessories() {
  const isOffered = useFeatureFlagEnabled("SVC_DEVICE_CONFIG_ACCESSORIES");
  const response = useUpgrade().payload.accessories;
  const offer = useMemo(() => accessoriesOffer(response), [response]);
  const choose = useUpdateSkeletonState();
  if (!isOffered || !offer) return null;
  return (
    <AccessoriesList
      {...offer}
      updateContextWithCardData={choose}
      setAccessoriesToSend={(selectedAccessories, isValid) =>
        choose({ selectedAccessory: { selectedAccessories, isValid } })
      }
    />
  );
}
