/*
 * Folds a store's opening hours under a label that is pressed to show or hide them. The open state
 * lives here and goes down both to the collapsible view and, through the label, to the header's
 * chevron.
 */
import type { StoreRecord } from "@quarvel/features/store-finder/names";
import { CollapsibleView } from "@quarvel/ui/library/collapsible";
import { Spacing } from "@quarvel/ui/theme";
import { useState } from "react";
import { StyleSheet } from "react-native";
import { GetStoreHoursTestID } from "../testIds";
import { StoreHoursHeader } from "./StoreHoursHeader";
import { StoreHoursList } from "./StoreHoursList";

export function StoreHours({ data, hoursLabel }: { data?: StoreRecord; hoursLabel?: string }) {
  const [isRowExpanded, setIsRowExpanded] = useState(false);
  // Both lists need entries although only mappedHours is drawn, so a store with empty
  // dailyOperatingHours gets no section either. The check stands after useState because hooks must
  // run in the same order on each render.
  if (!data?.dailyOperatingHours?.length || !data.mappedHours?.length) return null;
  return (
    <CollapsibleView
      testID={GetStoreHoursTestID(data.storeId)}
      isCollapsed={!isRowExpanded}
      onPressLabel={() => setIsRowExpanded(!isRowExpanded)}
      label={<StoreHoursHeader {...{ data, isRowExpanded, hoursLabel }} />}
      expandedView={
        <StoreHoursList
          hours={data.mappedHours}
          allDaysAreDifferent={data.allDaysDifferent}
          storeID={data.storeId}
        />
      }
      style={styles.section}
    />
  );
}

const styles = StyleSheet.create({ section: { marginVertical: Spacing.M, marginHorizontal: Spacing.M } });
