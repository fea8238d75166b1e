/*
 * Draws one expandable entry of a usage list, with title, share bar and total in the header and
 * the devices underneath. Whether it is open is left to the Accordion. The device count governs
 * both the title and what the opened part shows.
 */
import type { UsageSize } from "@quarvel/core/utils/pure";
import { type DeviceUsageItem, sizeText } from "@quarvel/features/usage/calculations";
import { Accordion } from "@quarvel/ui/design-system/accordion";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { UsageIndicator } from "@quarvel/ui/design-system/usage";
import { View } from "react-native";
import { text } from "../texts";
import { DataUsageEmpty } from "./DataUsageEmpty";
import { DeviceRows } from "./DeviceRows";

interface DeviceSetAccordionProps {
  header: string;
  /**
   * The deviceCount, not the length of devices, decides between the rows and the empty notice, so
   * the two need to agree.
   */
  item: { total: UsageSize; usagePercentage: number; devices: DeviceUsageItem[]; deviceCount: number };
  showTopDivider: boolean;
}

/** A type or a group of devices with its share of the home's usage; it opens to its devices. */
export function DeviceSetAccordion({ header, item, showTopDivider }: DeviceSetAccordionProps) {
  const styles = useStyles();
  // With header "Phones" and a count of 3 this gives "Phones (3)"; with 0 the header stands alone.
  const title = item.deviceCount > 0 ? `${header} (${item.deviceCount})` : header;
  // The Accordion hands over its chevron as a ready element, which is placed as it is. The total
  // ignores the system's text size, since a wider total would shorten its bar against the others
  // in the list.
  return (
    <Accordion
      variation="custom"
      showTopDivider={showTopDivider}
      headerComponent={({ ChevronIcon }) => (
        <View style={styles.header}>
          <View style={styles.row}>
            <Text styleName="bodyXsMedium" text={title} customStyle={styles.title} />
            {ChevronIcon}
          </View>
          <View style={styles.row}>
            <UsageIndicator variation="gradient" value={item.usagePercentage} />
            <Text
              styleName="bodyXsMedium"
              text={sizeText(item.total)}
              maxFontSizeMultiplier={1}
              customStyle={styles.total}
            />
          </View>
        </View>
      )}
    >
      {item.deviceCount > 0 ? (
        <DeviceRows devices={item.devices} />
      ) : (
        <DataUsageEmpty description={text("dataUsage.noUsageForTimeframeLabel")} />
      )}
    </Accordion>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  header: { flex: 1, gap: Space._2Xs },
  row: { flexDirection: "row", alignItems: "center", gap: Space.sm },
  title: { flex: 1, color: colors.textHeading },
  // As wide as the longest total, so that the bars of a list compare.
  total: { minWidth: 56, textAlign: "right" },
}));
