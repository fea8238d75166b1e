/*
 * Fetches and displays how much data a phone number used on backup, as a total, a proportional bar
 * and a legend. The widget does its own fetching inside a fixed band, showing a spinner, a retry
 * button or the usage within the same minimum height. Usage passes the percentage to the bar, and
 * the two colour constants tie the bar to its legend.
 */
import { type BackupUsage, getIBUsage, text } from "@quarvel/features/internet/backup/content";
import { Band } from "@quarvel/features/internet/page";
import { useFetchAll } from "@quarvel/frame/pages/plain-page";
import { Button } from "@quarvel/ui/design-system/button";
import { BorderRadius, type ColorKey, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { LoadingSpinner } from "@quarvel/ui/library/loading-spinner";
import { Words } from "@quarvel/ui/page-pieces";
import { StyleSheet, View } from "react-native";

/**
 * Bar and legend both read these two keys; a colour written directly into either would make the
 * legend stop matching the bar.
 */
const BACKUP_COLOR = "surfaceActive";
const OTHER_COLOR = "uiFormsStrokeNeutral";

/** Fails alone: the settings work without it. */
export function IBDataUsageWidget({ ban, ctn }: { ban: string; ctn: string }) {
  // useFetchAll takes a list of fetchers and returns a list of results, hence data[0] below. Both
  // ban and ctn belong in the dependencies because the request is made from them.
  const { data, isLoading, hasError, retry } = useFetchAll([() => getIBUsage({ ban, ctn })], [ban, ctn]);
  return (
    <Band mirror color="uiRibbonBackgroundBlue">
      <View style={styles.widget}>
        {isLoading && <LoadingSpinner />}
        {hasError && (
          <>
            <Words isCentered styleName="bodyBaseRegular" text={text("internetBackup.usageNotLoaded")} />
            <Button variant="frameless" label={text("internetBackup.retry")} onPress={retry} />
          </>
        )}
        {data && <Usage {...data[0]} />}
      </View>
    </Band>
  );
}

/**
 * Only an undefined percentage hides the bar. A percentage of 0 is a real value and still draws
 * the track with no filled part.
 */
function Usage({ title, description, total, backupPercentage, backupLabel, otherLabel }: BackupUsage) {
  return (
    <>
      <Words isTitle styleName="headingSmBold" text={title} />
      <View>
        <Words styleName="heading2XlMedium" text={total} />
        <Words styleName="bodySmRegular" color="textBodySubtle" text={description} />
      </View>
      {backupPercentage !== undefined && <IBCustomProgressBar percentage={backupPercentage} />}
      <View style={styles.legend}>
        <IBLegendItem color={BACKUP_COLOR} label={backupLabel} />
        <IBLegendItem color={OTHER_COLOR} label={otherLabel} />
      </View>
    </>
  );
}

function IBCustomProgressBar({ percentage }: { percentage: number }) {
  const colors = useColors();
  // Keeps the width between 0% and 100% so the fill cannot run past its track: 130 becomes 100 and
  // -5 becomes 0. The fallback to 0 comes first because Math.min and Math.max would pass NaN on,
  // giving an invalid width.
  const width = `${Math.min(Math.max(percentage || 0, 0), 100)}%` as const;
  return (
    <View style={[styles.bar, { backgroundColor: colors[OTHER_COLOR] }]}>
      <View style={[styles.bar, { width, backgroundColor: colors[BACKUP_COLOR] }]} />
    </View>
  );
}

const IBLegendItem = ({ color, label }: { color: ColorKey; label?: string }) => (
  <View style={styles.item}>
    <View style={[styles.dot, { backgroundColor: useColors(color) }]} />
    <Words styleName="bodyXsRegular" text={label} />
  </View>
);

const styles = StyleSheet.create({
  widget: { minHeight: 140, justifyContent: "center", gap: Space.sm },
  bar: { height: Space.xs / 2, borderRadius: BorderRadius._32 },
  legend: { flexDirection: "row", flexWrap: "wrap", columnGap: Space.lg, rowGap: Space.xs },
  item: { flexDirection: "row", alignItems: "center", gap: Space.xs, maxWidth: "100%" },
  dot: { width: Space.md, height: Space.md, borderRadius: BorderRadius._32 },
});
