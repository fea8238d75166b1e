/*
 * Lists opening hours as rows of day and times, and sets today's row in bold when each row stands
 * for one weekday. Today is matched by the row's position, not by its name, so the order of the
 * hours matters.
 */
import type { StoreRecord } from "@quarvel/features/store-finder/names";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { GetStoreHoursListTestID } from "../testIds";

interface StoreHoursListProps {
  hours: NonNullable<StoreRecord["mappedHours"]>;
  /** Then the rows are the days of the week, from Monday on. */
  allDaysAreDifferent?: boolean;
  storeID?: StoreRecord["storeId"];
}

/**
 * getDay counts from Sunday as 0, so the shift makes Monday 0: Wednesday gives (3 + 6) % 7 = 2 and
 * Sunday (0 + 6) % 7 = 6. The day is that of the device's time zone, not the store's.
 */
const daysSinceMonday = () => (new Date().getDay() + 6) % 7;

export function StoreHoursList({ hours, allDaysAreDifferent, storeID }: StoreHoursListProps) {
  const { HIGH_EMPHASIS: color } = useColors();
  // Undefined equals no index, so grouped rows such as Monday – Sunday stay in regular type.
  const today = allDaysAreDifferent ? daysSinceMonday() : undefined;
  return (
    <View testID={GetStoreHoursListTestID(storeID)} style={styles.list}>
      {hours.map(({ day, hours: times }, index) => (
        <View key={day} accessible style={styles.row}>
          <TextWithStyle
            styleName={index === today ? "subtitleSmBold" : "bodySmRegular"}
            text={day}
            customStyle={{ color }}
          />
          <TextWithStyle
            styleName={index === today ? "subtitleSmBold" : "bodySmMedium"}
            text={times}
            customStyle={{ color }}
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { marginTop: Spacing.L },
  row: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "space-between",
    columnGap: Spacing.S,
    paddingVertical: Spacing["2XS"],
  },
});
