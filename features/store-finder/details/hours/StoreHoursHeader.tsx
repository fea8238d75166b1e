/*
 * Draws the label of the hours section: a title, and under it the store's current status beside a
 * chevron. It holds no state of its own, as the parent passes isRowExpanded and flips it on a
 * press.
 */
import type { StoreRecord } from "@quarvel/features/store-finder/names";
import { FindStoreCurrentStoreStatus } from "@quarvel/features/store-finder/status-line";
import { AnimatedChevron } from "@quarvel/ui/library/collapsible";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { GetStoreHoursHeaderTestID } from "../testIds";

/**
 * In milliseconds: at a hundredth of a second the chevron seems to jump rather than turn.
 */
const TURN_MS = 10;

interface StoreHoursHeaderProps {
  data: StoreRecord;
  isRowExpanded: boolean;
  hoursLabel?: string;
}

/**
 * The chevron is not clickable itself, which leaves the press to the label around it. A store
 * without a status passes an empty object, so the status line is still mounted.
 */
export function StoreHoursHeader({ data, isRowExpanded, hoursLabel }: StoreHoursHeaderProps) {
  const { BLACK } = useColors();
  return (
    <View style={styles.header}>
      <TextWithStyle
        styleName="subtitleBold"
        text={hoursLabel}
        testID={GetStoreHoursHeaderTestID(data.storeId)}
      />
      <View style={styles.row}>
        <FindStoreCurrentStoreStatus labels={data.currentStoreStatus ?? {}} />
        <AnimatedChevron
          isOpen={!isRowExpanded}
          isClickable={false}
          animationDurationMS={TURN_MS}
          fill={BLACK}
          width={Spacing.L}
          height={Spacing.L}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: Spacing["2XS"] },
  row: { flexDirection: "row", alignItems: "center", gap: Spacing.S },
});
