/*
 * Draws the accessories offered for the phone now chosen and passes the picks on to the page's
 * shared choices. The store keeps answers by productKey, so another phone reads another entry, and
 * accessoriesOffer turns that answer into the props of the list. With the flag off or no offer,
 * nothing is drawn.
 */
import { PageName } from "@quarvel/core/analytics";
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { useAppSelector } from "@quarvel/core/store";
import { AccessoriesList, accessoriesOffer } from "@quarvel/features/buying/add-ons";
import { windowLoadOf } from "@quarvel/features/upgrade/order/items";
import { selectUpgradeDevice } from "@quarvel/features/upgrade/state";
import { useUpdateSkeletonState } from "@quarvel/frame/pages/skeleton-page/context";
import { Space } from "@quarvel/ui/design-system/tokens";
import { useMemo } from "react";
import { View } from "react-native";
import { usePhone } from "./usePhone";

const ANALYTICS = { legalPageLoad: windowLoadOf(PageName.ACCESSORIES_LEGAL_PAGE) };

/** What goes well with a new phone. */
export function Accessories() {
  const isOffered = useFeatureFlagEnabled("SVC_DEVICE_CONFIG_ACCESSORIES");
  const { productKey } = usePhone();
  const response = useAppSelector((state) => selectUpgradeDevice(state).accessories[productKey]);
  // The offer is worked out again when the stored answer changes, not at each press elsewhere on
  // the page.
  const offer = useMemo(() => accessoriesOffer(response), [response]);
  const choose = useUpdateSkeletonState();
  // Stands below the hooks, since React needs them called in the same order in each render.
  if (!isOffered || !offer) return null;
  return (
    <View style={{ paddingHorizontal: Space.xs }}>
      <AccessoriesList
        analytics={ANALYTICS}
        {...offer}
        updateContextWithCardData={choose}
        setAccessoriesToSend={(selectedAccessories, isValid) =>
          choose({ selectedAccessory: { selectedAccessories, isValid } })
        }
      />
    </View>
  );
}
