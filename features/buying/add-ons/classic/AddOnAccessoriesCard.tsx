/*
 * Hands the back end's accessories to the shared list and writes what is chosen there into the
 * page's state as `selectedAccessory`, together with whether the choice is valid.
 */
import { useUpdateSkeletonState } from "@quarvel/frame/pages/skeleton-page/context";
import { AccessoriesList } from "../accessories/AccessoriesList";
import type { AccessoriesAnalytics, AccessoriesCardData } from "../accessories/accessory";

interface AccessoriesCardProps {
  data?: AccessoriesCardData;
  analytics?: AccessoriesAnalytics;
}

export function AddOnAccessoriesCard({ data, analytics }: AccessoriesCardProps) {
  const share = useUpdateSkeletonState();
  // Without accessories the card takes no place; the hook stands above this return because hooks
  // must run in the same order on each render.
  if (!data?.accessories?.length) return null;
  return (
    <AccessoriesList
      {...data}
      isAddonsPage
      analytics={analytics}
      updateContextWithCardData={share}
      setAccessoriesToSend={(selectedAccessories, isValid) =>
        share({ selectedAccessory: { selectedAccessories, isValid } })
      }
    />
  );
}
