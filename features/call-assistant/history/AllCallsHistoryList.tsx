import { useFailureReport, useLargeText } from "@quarvel/features/call-assistant/common";
import {
  allCallsHistoryRecordTestId,
  allCallsHistorySkeletonTestId,
  PersonalAssistantScreens,
} from "@quarvel/features/call-assistant/names";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Page, usePageLoad } from "@quarvel/frame/pages/plain-page";
import { PageError } from "@quarvel/frame/pages/skeleton-page/page";
import { LoaderSkeletonElement, ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Notice } from "@quarvel/ui/page-pieces";
import { LineHeight, Opacity, Spacing, useColors } from "@quarvel/ui/theme";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { CallHistoryHeader } from "./CallHistoryHeader";
import type { DaySummary } from "./records";
import { useGetCallHistorySummaryDataQuery, useLatestFeedback } from "./state";
import { text } from "./texts";

/** The days on which the assistant answered calls. */
export function AllCallsHistoryList({ route, navigation }: ScreenProps<"PersonalAssistantAllCallsHistory">) {
  const { startedAfter, startedBefore } = route.params;
  const summary = useGetCallHistorySummaryDataQuery({ startedAfter, startedBefore });
  const { currentData, error, isError, isFetching, refetch } = summary;
  // A call may be moved back while the days are in front: what is read before that is done would be old.
  const { isLoading: isMoving } = useLatestFeedback();
  useFocusEffect(
    useCallback(() => {
      if (!isMoving) void refetch();
    }, [refetch, isMoving]),
  );

  const days = currentData?.summaryRecords;
  useFailureReport(isError || (!!currentData && !days), error);
  usePageLoad(currentData?.analytics?.analyticsPageLoad);

  if (!days) {
    return (
      <Page>
        {isFetching ? (
          <AllCallsHistoryListSkeleton />
        ) : (
          <PageError title={text("callAssistantHistory.notLoaded")} error={error} onRetry={refetch} />
        )}
      </Page>
    );
  }
  if (days.length === 0) {
    return (
      <Page>
        <Notice pictogram="PaymentContactUs" {...currentData.noCalls} />
      </Page>
    );
  }
  return (
    <Page>
      <CallHistoryHeader title1={currentData.title} />
      <View>
        {days.map((day, index) => (
          <SummaryRecord
            key={day.startedAfter ?? index}
            callHistorySummaryRecord={day}
            onItemPress={() =>
              navigation.navigate(PersonalAssistantScreens.PERSONAL_ASSISTANT_CALL_HISTORY, {
                startedAfter: day.startedAfter ?? startedAfter,
                startedBefore: day.startedBefore ?? startedBefore,
              })
            }
          />
        ))}
      </View>
    </Page>
  );
}

interface SummaryRecordProps {
  callHistorySummaryRecord?: DaySummary;
  onItemPress: () => void;
}

function SummaryRecord({ callHistorySummaryRecord, onItemPress }: SummaryRecordProps) {
  const { HIGH_EMPHASIS, MEDIUM_EMPHASIS, OUTLINE } = useColors();
  const isLarge = useLargeText();
  if (!callHistorySummaryRecord) return null;
  const { displayDate, description } = callHistorySummaryRecord;
  return (
    <Pressable
      testID={`${allCallsHistoryRecordTestId}${displayDate}`}
      accessibilityRole="button"
      onPress={onItemPress}
      style={({ pressed }) => [styles.day, { borderColor: OUTLINE }, pressed && styles.pressed]}
    >
      <TextWithStyle
        text={displayDate}
        styleName={isLarge ? "bodyLgRegular" : "headingSmBold"}
        allowFontScaling={false}
        customStyle={{ color: HIGH_EMPHASIS }}
      />
      <TextWithStyle
        text={description}
        styleName={isLarge ? "bodyLgRegular" : "bodySmRegular"}
        allowFontScaling={false}
        customStyle={{ color: MEDIUM_EMPHASIS }}
      />
    </Pressable>
  );
}

const BARS = [
  { width: "60%", height: LineHeight.M },
  { width: "80%", height: LineHeight.S },
  { width: "50%", height: LineHeight.S },
] as const;

function AllCallsHistoryListSkeleton() {
  const { OUTLINE } = useColors();
  return (
    <View testID={allCallsHistorySkeletonTestId}>
      <ShimmerEffect>
        <LoaderSkeletonElement shimmer={false} fixedHeight={LineHeight.XL} customStyle={styles.titleBar} />
        {Array.from({ length: 10 }, (_, day) => (
          <View key={day} style={[styles.day, { borderColor: OUTLINE }]}>
            {BARS.map(({ width, height }, bar) => (
              <LoaderSkeletonElement key={bar} shimmer={false} fixedHeight={height} customStyle={{ width }} />
            ))}
          </View>
        ))}
      </ShimmerEffect>
    </View>
  );
}

const styles = StyleSheet.create({
  day: { gap: Spacing["2XS"], paddingVertical: Spacing.M, borderTopWidth: 1 },
  pressed: { opacity: Opacity.L },
  titleBar: { alignSelf: "center", width: "50%", marginBottom: Spacing.L },
});
