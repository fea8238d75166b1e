/*
 * Draws the usage card: a title, the line's figures with a bar, and a fold with further usage. The
 * card's type decides which texts surround the bar, while the bar and the closing info are common
 * to both layouts. A missing `deviceUsage` or `moreInfoSection` spreads to no props at all, which
 * the parts below accept.
 */
import { FloatingCard, HubText } from "@quarvel/features/wireless/hub-parts";
import { Spacing } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { CollapsibleContainer } from "./CollapsibleContainer";
import {
  CapacityBar,
  DataUsageInfo,
  DevicePrivateDataUsage,
  DeviceSharedDataUsage,
  SharedUsageInfoIndividualText,
} from "./figures";
import { usageTestIds } from "./testIds";
import { CardType, type DataUsageData, type DeviceUsageData } from "./usage";

/** The line's data against what its plan allows. */
export default function DataUsage({ title, deviceUsage, moreInfoSection }: DataUsageData) {
  return (
    <FloatingCard style={styles.card}>
      <View style={styles.box}>
        <HubText
          testID={usageTestIds.titleDataUsageTestId}
          text={title}
          styleName="headingSmMedium"
          accessibilityRole="header"
          customStyle={styles.title}
        />
        <DeviceUsage {...deviceUsage} />
      </View>
      <CollapsibleContainer {...moreInfoSection} />
    </FloatingCard>
  );
}

function DeviceUsage(usage: DeviceUsageData) {
  // Any other type, and a missing one, takes the private layout, which has no row for all devices.
  const isShared = usage.cardType === CardType.SHARED;
  return (
    <>
      {isShared ? <SharedUsageInfoIndividualText {...usage} /> : <DevicePrivateDataUsage {...usage} />}
      <CapacityBar {...usage} />
      {isShared && <DeviceSharedDataUsage {...usage} />}
      <DataUsageInfo {...usage} />
    </>
  );
}

/**
 * With the card's own bottom padding at 0, the gap under the figures comes from the box.
 */
const styles = StyleSheet.create({
  card: { paddingBottom: 0 },
  box: { paddingBottom: Spacing.M },
  title: { marginBottom: Spacing.S },
});
