/*
 * Writes a store's opening status as one line of text. The status word takes the colour that the
 * server names, and the sentence after it is split into three parts so that the time can be set
 * heavier than the words around it.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";
import type { StoreStatus } from "@quarvel/features/store-finder/names";
import { statusColor } from "@quarvel/features/store-finder/records";
import { useColors as usePalette } from "@quarvel/ui/design-system/tokens";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { useColors } from "@quarvel/ui/theme";
import { StyleSheet, Text } from "react-native";
import { getStatusLabelWithRegex } from "./statusParts";

export const storeListItemTestIds = createIdsMap(["currentStoreStatusLabel", "openingText"], "StoreListItem");

/** "Open - Closes at 9:00 p.m": one paragraph, with its facts in a heavier face. */
export function FindStoreCurrentStoreStatus({ labels }: { labels: StoreStatus }) {
  const { MEDIUM_EMPHASIS: color } = useColors();
  // The theme's medium emphasis colour steps in when the status brings no colour. The other parts
  // use it in any case.
  const wordColor = statusColor(labels, usePalette()) ?? color;
  // The separators are added in the markup below: " - " before the opening text and one space
  // before each of the other two parts.
  const { openingText, timeText, restText } = getStatusLabelWithRegex(labels.currentStoreStatusText);
  return (
    <Text style={styles.line}>
      <TextWithStyle
        styleName="bodySmMedium"
        text={labels.currentStoreStatusLabel}
        testID={storeListItemTestIds.currentStoreStatusLabel}
        customStyle={{ color: wordColor }}
      />
      <TextWithStyle
        styleName="bodySmRegular"
        text={` - ${openingText}`}
        testID={storeListItemTestIds.openingText}
        customStyle={{ color }}
      />
      <TextWithStyle styleName="bodySmMedium" text={` ${timeText}`} customStyle={{ color }} />
      <TextWithStyle styleName="bodySmRegular" text={` ${restText}`} customStyle={{ color }} />
    </Text>
  );
}

const styles = StyleSheet.create({ line: { flex: 1 } });
