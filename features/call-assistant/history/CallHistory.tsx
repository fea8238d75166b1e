import { useFailureReport } from "@quarvel/features/call-assistant/common";
import { type CallsWindow, PersonalAssistantScreens } from "@quarvel/features/call-assistant/names";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { useBottomPaddingStyle } from "@quarvel/frame/navigation/tab-bar";
import { Page, PagePlaceholder, usePageColor, usePageLoad } from "@quarvel/frame/pages/plain-page";
import { PageError } from "@quarvel/frame/pages/skeleton-page/page";
import { SegmentedControl } from "@quarvel/ui/design-system/segmented";
import { Notice } from "@quarvel/ui/page-pieces";
import { Spacing } from "@quarvel/ui/theme";
import { useCallback, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { CallHistoryCallRecords } from "./CallHistoryCallRecords";
import { CallHistoryHeader } from "./CallHistoryHeader";
import { FeedbackReportActionSheet } from "./FeedbackReportActionSheet";
import type { CallHistoryDay } from "./records";
import { useGetCallHistoryDataQuery } from "./state";
import { ownSummary, text } from "./texts";
import { useFeedback } from "./useFeedback";

/** The calls of a day, in the three groups in which the assistant filed them. */
export function CallHistory({ route, navigation }: ScreenProps<"PersonalAssistantCallHistory">) {
  const { startedAfter, startedBefore } = route.params;
  const window = { startedAfter, startedBefore };
  const { currentData, error, isError, isFetching, refetch } = useGetCallHistoryDataQuery(window, {
    refetchOnMountOrArgChange: true,
  });
  useFailureReport(isError, error);
  usePageLoad(currentData?.analytics?.analyticsPageLoad);
  usePageColor("uiRibbonBackgroundWhite");
  const openCall = useCallback(
    (sessionId: string) =>
      navigation.navigate(PersonalAssistantScreens.PERSONAL_ASSISTANT_CALL_SCREENING, { sessionId }),
    [navigation],
  );

  if (currentData) return <Day day={currentData} window={window} onCallPress={openCall} />;
  return (
    <Page>
      {isFetching ? (
        <PagePlaceholder />
      ) : (
        <PageError title={text("callAssistantHistory.notLoaded")} error={error} onRetry={refetch} />
      )}
    </Page>
  );
}

interface DayProps {
  day: CallHistoryDay;
  window: CallsWindow;
  onCallPress: (sessionId: string) => void;
}

function Day({ day, window, onCallPress }: DayProps) {
  const { paddingBottom } = useBottomPaddingStyle();
  const { params, isLoading, onFeedbackPress, onPress } = useFeedback(day, window);
  // Always the same functions, so that hundreds of rows stay as they are.
  const latest = useRef(onFeedbackPress);
  latest.current = onFeedbackPress;
  const giveFeedback = useCallback<typeof onFeedbackPress>((...press) => latest.current(...press), []);
  const openCall = useCallback(({ id }: { id: string }) => onCallPress(id), [onCallPress]);

  const [chosen, setChosen] = useState<string>();
  const group = day.groups.find(({ type }) => type === chosen) ?? day.groups[0];
  if (!group) {
    return (
      <Page>
        <CallHistoryHeader {...day.header} />
        <Notice pictogram="PaymentContactUs" {...ownSummary().noCalls} />
      </Page>
    );
  }
  return (
    <View style={styles.page}>
      <CallHistoryCallRecords
        key={group.type}
        callRecords={group.calls}
        classificationType={group.type}
        whenEmpty={group.noCalls}
        isLoading={isLoading}
        onFeedbackPress={giveFeedback}
        onCallPress={openCall}
        callHistoryDayDetails={day}
        paddingBottom={paddingBottom + Spacing.L}
        header={
          <View style={styles.head}>
            <CallHistoryHeader {...day.header} />
            <SegmentedControl
              shouldFitContentWidth
              isUneven
              segments={day.groups.map(({ type, title, calls }) => ({
                id: type,
                label: `${title} ${calls.length}`,
              }))}
              startSegmentById={group.type}
              onChange={({ id }) => setChosen(id)}
            />
          </View>
        }
      />
      <FeedbackReportActionSheet actionSheetParams={params} isLoading={isLoading} onPress={onPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  head: { gap: Spacing.M, paddingVertical: Spacing.M },
});
