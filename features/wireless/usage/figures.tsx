/*
 * Turns usage fields into texts and a bar for both the usage card and the device page's card.
 * Callers spread one record into several parts, and each part picks its own fields. Where a share
 * of the capacity is shown, the usage is first brought to the capacity's unit by `inUnitOf` and
 * then divided. The texts round to whole per cents through `percentOf`, while the bar keeps the
 * exact fraction from `fractionOf`.
 */
import { HubText } from "@quarvel/features/wireless/hub-parts";
import { Tooltip } from "@quarvel/ui/library/tooltip";
import { FontSize, LineHeight, Spacing } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { usageTestIds as ids } from "./testIds";
import { text } from "./texts";
import { UsageBar } from "./UsageBar";
import {
  type Capacity,
  type DeviceUsageData,
  fractionOf,
  type IndividualUsage,
  inUnitOf,
  percentOf,
  type SharedUsage,
  type UsageInfo,
} from "./usage";

/**
 * The tooltip belongs to the additional info: without that text, `tooltipText` is not shown
 * either.
 */
export function DataUsageInfo({ daysLeft, usage, additionalInfo, tooltipText }: UsageInfo) {
  return (
    <View style={styles.info}>
      <View>
        <HubText testID="daysLeftTestId" text={daysLeft} styleName="bodyMedium" />
        <HubText testID="usageTestId" text={usage} colorKey="MEDIUM_EMPHASIS" />
      </View>
      {!!additionalInfo && (
        <View style={styles.apart}>
          <HubText
            testID="additionalInfoTestId"
            text={additionalInfo}
            styleName="bodySmRegular"
            colorKey="MEDIUM_EMPHASIS"
            customStyle={styles.shrinks}
          />
          {!!tooltipText && (
            <Tooltip
              placement="top"
              tooltipText={tooltipText}
              tooltipLinkAccessibilityLabel={text("lineUsage.information")}
            />
          )}
        </View>
      )}
    </View>
  );
}

/**
 * Works nothing out: the percentage arrives as a finished text and is nested inside the value's
 * text. The shared layout, in contrast, computes its percentage from the numbers.
 */
export const DevicePrivateDataUsage = ({
  individualUsageValue,
  totalUsagePercentageText,
}: DeviceUsageData) => (
  <HubText
    testID="individualUsageValue"
    text={individualUsageValue}
    styleName="heading2XlBold"
    customStyle={styles.ownUsage}
  >
    <HubText testID="totalUsagePercentageText" text={totalUsagePercentageText} styleName="subtitleBold" />
  </HubText>
);

export function DeviceSharedDataUsage({
  totalUsageCapacityValue: capacity,
  totalUsageCapacityUnits: units,
  allDevicesUsageText,
  rolloverDataText,
}: DeviceUsageData) {
  // The capacity is compared with `undefined`, so a capacity of 0 in "GB" still reads "0GB".
  // Without a value or units no capacity text is put together.
  return (
    <View style={styles.shared}>
      <HubText
        testID="allDevicesUsageText"
        text={allDevicesUsageText}
        styleName="bodyMedium"
        customStyle={styles.shrinks}
      />
      <View style={styles.capacity}>
        <HubText
          testID="totalUsageCapacity"
          text={capacity !== undefined && units && `${capacity}${units}`}
          styleName="bodyMedium"
        />
        <HubText
          testID="rolloverDataText"
          text={rolloverDataText}
          styleName="bodyXsRegular"
          colorKey="MEDIUM_EMPHASIS"
        />
      </View>
    </View>
  );
}

export function IndividualUsageInfoText({
  individualUsageValue: value,
  individualUsageUnits: units,
  individualUsageTextSuffix: suffix,
}: IndividualUsage) {
  // A value of 0 counts as known and is shown, for instance as "0GB". Missing or empty units or
  // suffix hide the whole line, because the sentence would be incomplete.
  if (value === undefined || !units || !suffix) return null;
  return (
    <HubText
      testID={ids.individualUsageInfoTextWrapperViewTestId}
      text={`${value}${units}`}
      styleName="bodySmMedium"
    >
      <HubText text={suffix} styleName="bodySmRegular" />
    </HubText>
  );
}

export function SharedUsageInfoIndividualText({
  individualUsageValue: value,
  individualUsageUnits: units,
  individualUsageTextSuffix: suffix,
  totalUsageCapacityValue: capacity,
  totalUsageCapacityUnits: capacityUnits,
}: IndividualUsage & Capacity) {
  // `capacityUnits` is not required here, as it is never printed; without it `inUnitOf` returns
  // the value unchanged. 3 GB of 12 GB reads "3GB (25%)", and a capacity of 0 gives 0%. An
  // unlimited plan has no capacity and so gets no line.
  if (value === undefined || capacity === undefined || !units || !suffix) return null;
  return (
    <View testID={ids.sharedUsageInfoIndividualTextWrapperViewTestId} style={styles.spaced}>
      <HubText
        testID={ids.sharedUsageInfoIndividualTextTestId}
        text={`${value}${units} (${percentOf(inUnitOf(capacityUnits, value, units), capacity)}%)`}
        styleName="headingSmBold"
      >
        <HubText text={suffix} styleName="bodySmMedium" />
      </HubText>
    </View>
  );
}

export function SharedUsageInfoText({
  sharedUsageValue: value,
  sharedUsageUnits: units,
  sharedUsageTextSuffix: suffix,
  totalUsageCapacityValue: capacity,
  totalUsageCapacityUnits: capacityUnits,
}: SharedUsage & Capacity) {
  // Needs `capacityUnits` as well, since the capacity itself is printed on the right. 850 MB of 12
  // GB gives "850MB", " (7%)" and the suffix on the left, and "12GB" on the right: the amounts
  // keep their own units, and only the percentage is based on a converted value.
  if (value === undefined || capacity === undefined || !units || !suffix || !capacityUnits) return null;
  const look = { styleName: "bodyXsMedium", colorKey: "GRAY_900" } as const;
  return (
    <View testID={ids.sharedUsageInfoTextWrapperViewTestId} style={[styles.apart, styles.spaced]}>
      <HubText
        {...look}
        testID={ids.sharedUsageInfoTextLeftTextTestId}
        text={`${value}${units}`}
        customStyle={styles.shrinks}
      >
        <HubText
          {...look}
          testID={ids.sharedUsageInfoTextLeftInner1TextTestId}
          text={` (${percentOf(inUnitOf(capacityUnits, value, units), capacity)}%)`}
        />
        <HubText {...look} testID={ids.sharedUsageInfoTextLeftInner2TextTestId} text={suffix} />
      </HubText>
      <HubText
        {...look}
        testID={ids.sharedUsageInfoTextRightTextTestId}
        text={`${capacity}${capacityUnits}`}
      />
    </View>
  );
}

/** How much of the capacity is gone; nothing for what is unlimited. */
export function CapacityBar({
  sharedUsageValue: used,
  sharedUsageUnits: units,
  totalUsageCapacityValue: capacity,
  totalUsageCapacityUnits: capacityUnits,
}: SharedUsage & Capacity) {
  // Units are not required, unlike in the texts, because the bar prints none: 3 of 4 without units
  // is simply 0.75. A capacity of 0 gives an empty bar instead of a division by zero.
  if (used === undefined || capacity === undefined) return null;
  return <UsageBar usagePercentage={fractionOf(inUnitOf(capacityUnits, used, units), capacity)} />;
}

/**
 * In `shared`, `wrap-reverse` places the capacity column above the devices' text when both do not
 * fit on one line. The column's `flexGrow` lets it fill the rest of its line, so its texts stay at
 * the right edge either way.
 */
const styles = StyleSheet.create({
  info: { gap: Spacing.XS, marginTop: Spacing.S },
  apart: { flexDirection: "row", justifyContent: "space-between", alignItems: "center", gap: Spacing.S },
  shrinks: { flexShrink: 1 },
  spaced: { marginBottom: Spacing.XS },
  ownUsage: { fontSize: FontSize["3XL"], lineHeight: LineHeight.XL, marginBottom: Spacing["2XS"] },
  shared: { flexDirection: "row", flexWrap: "wrap-reverse", alignItems: "flex-end", columnGap: Spacing.S },
  capacity: { flexGrow: 1, alignItems: "flex-end" },
});
