import { usePoller } from "@quarvel/core/polling";
import { TimeInMs } from "@quarvel/core/utils/pure";
import { useFailureReport, useLargeText } from "@quarvel/features/call-assistant/common";
import { ViewReportsButton } from "@quarvel/features/call-assistant/history";
import {
  AiAssistantLiveActivityNavigationFlow as Flow,
  RejectedCallsSheetHolderPage,
  RejectedCallsSheetsIds,
} from "@quarvel/features/call-assistant/names";
import { ConfirmationSheet, RejectedCallsActionSheet } from "@quarvel/features/call-assistant/topics";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Page, PagePlaceholder, usePageColor, usePageLoad } from "@quarvel/frame/pages/plain-page";
import { PageError } from "@quarvel/frame/pages/skeleton-page/page";
import { Button } from "@quarvel/ui/design-system/button";
import { SheetManager } from "@quarvel/ui/library/sheet";
import { Spacing } from "@quarvel/ui/theme";
import { useIsFocused } from "@react-navigation/native";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { CallActions } from "./CallActions";
import { CallerHead, ConnectionDropped } from "./CallerHead";
import { buildCallScreeningPageAnalytics } from "./callScreeningAnalytics";
import type { CallSession } from "./records";
import { useGetCallSessionDataQuery } from "./state";
import { TranscriptionRecords } from "./TranscriptionRecords";
import { TransferringCallScreen } from "./TransferringCallScreen";
import { text } from "./texts";
import { useCallActions } from "./useCallActions";

const POLL_MS = 1500;
/** Nobody sits before a transfer for good. */
const LONGEST_TRANSFER_MS = TimeInMs.MINUTE / 2;

/** One call that the assistant answers, word by word, and afterwards what was said. */
export function CallScreening({ route, navigation }: ScreenProps<"PersonalAssistantCallScreening">) {
  const { sessionId, flow } = route.params;
  const { currentData, error, isError, isFetching, refetch } = useGetCallSessionDataQuery({ id: sessionId });
  useFailureReport(isError && !currentData, error);
  usePageColor("uiRibbonBackgroundWhite");
  const isLive = !!currentData && !currentData.endTimestamp;
  const hasEnded = !!currentData?.endTimestamp;
  useEffect(() => {
    if (hasEnded) navigation.setOptions({ title: text("callAssistantScreening.endedTitle") });
  }, [hasEnded, navigation]);
  // A failed answer does not end it: the call goes on without us.
  const isListening = useIsFocused() && isLive;
  usePoller(
    { ask: async () => void (await refetch()), onAnswer: () => {}, intervalMs: POLL_MS },
    isListening,
  );

  if (!currentData) {
    return (
      <Page>
        {isFetching ? (
          <PagePlaceholder />
        ) : (
          <PageError title={text("callAssistantScreening.notLoaded")} error={error} onRetry={refetch} />
        )}
      </Page>
    );
  }
  return (
    <Call
      key={sessionId}
      session={currentData}
      sessionId={sessionId}
      isOffline={isLive && !!error && "status" in error && error.status === "FETCH_ERROR"}
      flow={flow}
      // Before it is acted on: going back or forth in a browser brings the parameters again.
      onFlowTaken={() => navigation.setParams({ flow: undefined })}
      onBack={navigation.goBack}
    />
  );
}

interface CallProps {
  session: CallSession;
  sessionId: string;
  isOffline: boolean;
  flow?: Flow;
  onFlowTaken: () => void;
  onBack: () => void;
}

function Call({ session, sessionId, isOffline, flow, onFlowTaken, onBack }: CallProps) {
  const { labels, intent = "", id = "", endTimestamp, analytics, classification } = session;
  const isLarge = useLargeText();
  const actions = useCallActions(session, sessionId);
  const { isTransferring, giveUpTransfer } = actions;
  usePageLoad(buildCallScreeningPageAnalytics(!!endTimestamp, analytics, classification));

  // biome-ignore lint/correctness/useExhaustiveDependencies: a link is followed once, when it comes
  useEffect(() => {
    if (!flow) return;
    onFlowTaken();
    if (endTimestamp) return;
    if (flow === Flow.ACCEPT) void actions.performAcceptAction();
    if (flow === Flow.REJECT) void actions.performRejectAction();
  }, [flow]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the time runs from the moment of the transfer
  useEffect(() => {
    if (!isTransferring) return;
    const timer = setTimeout(giveUpTransfer, LONGEST_TRANSFER_MS);
    return () => clearTimeout(timer);
  }, [isTransferring]);

  const head = (
    <View style={styles.head}>
      <CallerHead session={session} />
    </View>
  );
  return (
    <View style={styles.page}>
      {isOffline && (
        <ConnectionDropped youSeemToBeOffline={labels.youSeemToBeOffline} rejectIcon={labels.icons.offline} />
      )}
      {/* Large text needs the room, and has it scroll with the rest. */}
      {!isLarge && <View style={styles.inset}>{head}</View>}
      <TranscriptionRecords
        transcript={session.transcript}
        callerName={session.callerName}
        callerNumber={session.callerNumber}
        assistantName={labels.assistantName}
        callStarted={labels.callStarted}
        callEnded={endTimestamp && labels.callEnded}
        icons={labels.icons}
        header={isLarge ? head : undefined}
      />
      {endTimestamp ? (
        <>
          {session.isIntentRejected && (
            <Button
              variant="frameless"
              label={labels.manageTopics}
              onPress={() =>
                void SheetManager.show(RejectedCallsSheetsIds.REJECTED_CALLS, {
                  openedFromScreen: RejectedCallsSheetHolderPage.SCREENING,
                })
              }
            />
          )}
          {session.callHistoryData && <ViewReportsButton callHistoryData={session.callHistoryData} />}
        </>
      ) : (
        <CallActions
          labels={labels}
          isBusy={actions.isRejecting}
          onAccept={actions.performAcceptAction}
          onReject={actions.performRejectAction}
        />
      )}
      <TransferringCallScreen visible={isTransferring} {...labels.transferring} onBack={onBack} />
      <ConfirmationSheet
        id={RejectedCallsSheetsIds.REJECT_TOPIC_CONFIRMATION_MODAL}
        topic={intent}
        labels={labels.rejectTopic}
        isSending={actions.isBlocking}
        onYes={() => void actions.performUpdateBlock(id, intent)}
      />
      <RejectedCallsActionSheet />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  head: { paddingTop: Spacing.M },
  inset: { paddingHorizontal: Spacing.L },
});
