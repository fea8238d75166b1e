/*
 * Draws one store as a pressable row, with its name and status on one side and its distance on the
 * other. A press gives the whole record back to the parent.
 */
import { useIsFontFactorOverThreshold } from "@quarvel/core/utils/hooks";
import type { StoreRecord } from "@quarvel/features/store-finder/names";
import { FindStoreCurrentStoreStatus } from "@quarvel/features/store-finder/status-line";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Touchable } from "@quarvel/ui/library/touchable";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";

interface StoreListItemProps {
  store: StoreRecord;
  onStorePress: (store: StoreRecord) => void;
  distanceLabel?: string;
  testId?: string;
  /**
   * StoresList sets this for the rows that have another below them; PreferredStore leaves it off.
   */
  renderDivider?: boolean;
}

export function StoreListItem({
  store,
  onStorePress,
  distanceLabel = "",
  testId,
  renderDivider = false,
}: StoreListItemProps) {
  const { OUTLINE } = useColors();
  // Over the threshold both side-by-side styles go together: the row becomes a column, and the
  // words drop flex: 1, which would then act on their height instead of their width.
  const { isFontFactorOverThreshold } = useIsFontFactorOverThreshold();
  const { storeName, currentStoreStatus, distance } = store;
  // The distance is compared with undefined because 0 is a real value: with the label mi it reads
  // 0 mi.
  return (
    <Touchable
      testID={testId}
      onPress={() => onStorePress(store)}
      style={[
        styles.row,
        !isFontFactorOverThreshold && styles.sideBySide,
        renderDivider && { borderBottomWidth: 1, borderColor: OUTLINE },
      ]}
    >
      <View style={!isFontFactorOverThreshold && styles.words}>
        <TextWithStyle styleName="bodyMedium" text={storeName} />
        {currentStoreStatus && <FindStoreCurrentStoreStatus labels={currentStoreStatus} />}
      </View>
      {distance !== undefined && (
        <TextWithStyle styleName="bodySmMedium" text={`${distance} ${distanceLabel}`} />
      )}
    </Touchable>
  );
}

/**
 * sideBySide follows row in the style array, so its gap replaces the one set in row.
 */
const styles = StyleSheet.create({
  row: { gap: Spacing["2XS"], paddingVertical: Spacing.M },
  sideBySide: { flexDirection: "row", alignItems: "center", gap: Spacing.S },
  words: { flex: 1, gap: Spacing["3XS"] },
});
