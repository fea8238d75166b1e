/*
 * Shows whether the store is open in the header of an accordion, and the hours of each day when it
 * is unfolded. It formats nothing itself: the days and hours are shown as they come, in the order
 * given.
 */
import type { StoreRecord, StoreStatus } from "@quarvel/features/store-finder/names";
import { Accordion } from "@quarvel/ui/design-system/accordion";
import { Text } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";

interface StoreHoursDetailsProps {
  title?: string;
  currentStoreStatus?: StoreStatus;
  /**
   * The day serves as the key of its row, so no day may occur twice.
   */
  storeHours?: StoreRecord["mappedHours"];
}

/**
 * The defaults step in for undefined. Without a status both parts are empty and the line under the
 * title is a single space; without hours there are no rows.
 */
export function StoreHoursDetails({
  title,
  currentStoreStatus: { currentStoreStatusLabel = "", currentStoreStatusText = "" } = {},
  storeHours = [],
}: StoreHoursDetailsProps) {
  return (
    <Accordion
      variation="default"
      headerText={title}
      headerSubText={`${currentStoreStatusLabel} ${currentStoreStatusText}`}
      withHeaderPadding={false}
      withContentPadding={false}
      showTopDivider={false}
      showBottomDivider={false}
    >
      <View style={styles.rows}>
        {storeHours.map(({ day, hours }) => (
          <View key={day} accessible style={styles.row}>
            <Text styleName="bodyBaseMedium" text={day} customStyle={styles.half} />
            <Text styleName="bodyBaseMedium" text={hours} customStyle={[styles.half, styles.atEnd]} />
          </View>
        ))}
      </View>
    </Accordion>
  );
}

/**
 * Day and hours take half the width each, so the columns line up from row to row, with the hours
 * at the right edge. Each row is one accessible element, which has a screen reader take the day
 * together with its hours.
 */
const styles = StyleSheet.create({
  rows: { gap: Space.xs, paddingTop: Space.xs },
  row: { flexDirection: "row", gap: Space.xs },
  half: { flex: 1 },
  atEnd: { textAlign: "right" },
});
