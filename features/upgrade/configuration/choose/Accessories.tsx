import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { AccessoriesList, accessoriesOffer } from "@quarvel/features/buying/add-ons";
import { useUpdateSkeletonState } from "@quarvel/frame/pages/skeleton-page/context";
import { Space } from "@quarvel/ui/design-system/tokens";
import { useMemo } from "react";
import { View } from "react-native";
import { useUpgrade } from "./usePhone";

/** What goes well with a new phone. */
export function Accessories() {
  const isOffered = useFeatureFlagEnabled("SVC_DEVICE_CONFIG_ACCESSORIES");
  const response = useUpgrade().payload.accessories;
  const offer = useMemo(() => accessoriesOffer(response), [response]);
  const choose = useUpdateSkeletonState();
  if (!isOffered || !offer) return null;
  return (
    <View style={{ paddingHorizontal: Space.xs }}>
      <AccessoriesList
        {...offer}
        updateContextWithCardData={choose}
        setAccessoriesToSend={(selectedAccessories, isValid) =>
          choose({ selectedAccessory: { selectedAccessories, isValid } })
        }
      />
    </View>
  );
}
