/*
 * Sends an ordered suspension and shows how it went, following the state of the account's
 * submission in the store. An ordered one is sent by an effect, and until the outcome is known the
 * page shows a spinner and holds the way back. A finished one gives way to the confirmation with
 * its calendar entry. Whatever remains, a missing request included, ends at the failure page,
 * which can order the same request again or lead back to the review.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { useAppSelector } from "@quarvel/core/store";
import { SuspensionStackScreens as Screens } from "@quarvel/features/internet/names";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { STEPS_BACK_AND_TAB, useBackGuard } from "@quarvel/frame/navigation/stack";
import { Page, reportClick, usePageLoad } from "@quarvel/frame/pages/plain-page";
import { addAppointmentToCalendar } from "@quarvel/frame/prompts/calendar";
import { Button } from "@quarvel/ui/design-system/button";
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { LoadingSpinner } from "@quarvel/ui/library/loading-spinner";
import { Notice, Row, Rows, Words } from "@quarvel/ui/page-pieces";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { calendarMoment } from "../dates";
import { orderSuspension, selectSubmission, sendSubmitSuspension } from "../state";
import type { SuspensionConfirmation, SuspensionRequest } from "../suspension";
import { text, wordsOf } from "../texts";
import { ContactQuarvelFooter } from "./contactPages";
import { ProgressBarModal } from "./ProgressBarModal";
import { RequestFacts } from "./RequestFacts";

export function SuspendConfirmation({
  route: { params: request },
  navigation,
}: ScreenProps<"SelfServiceSuspensionNativeConfirmationPage">) {
  // Looked up by account number, so a submission for another account is not taken for this one.
  // Without a request there is no submission either.
  const submission = useAppSelector((state) => request && selectSubmission(state, request.accountNumber));
  const isNative = useFeatureFlagEnabled("SVC_VELORA_NATIVE_SUSPENSION");
  const isOrdered = submission?.state === "ordered";
  const isUnderWay = isOrdered || submission?.state === "sending";
  // Nobody would tell a customer who has left that it failed.
  useBackGuard(() => !isUnderWay, STEPS_BACK_AND_TAB);

  /** It asks again whether the service can be suspended, and at what fee. A step back leads to the days. */
  function reviewAnew({ fee: _fee, ...reviewed }: SuspensionRequest) {
    const { accountNumber, reasonCode } = reviewed;
    // The same flag picks the dates page here, so that a step back lands on the variant in use.
    const datesPage = isNative
      ? Screens.SELF_SERVICE_SUSPENSION_NATIVE_PAGE
      : Screens.SELF_SERVICE_SUSPENSION_PAGE;
    // The reset replaces the whole inner stack, this page included, so the refused attempt can't
    // be returned to. Index 1 puts the submit page in front, with the dates page beneath it; index
    // 0 would open the dates instead.
    navigation.reset({
      index: 1,
      routes: [
        { name: datesPage, params: { accountNumber, reasonCode } },
        { name: Screens.SELF_SERVICE_SUSPENSION_NATIVE_SUBMIT_PAGE, params: reviewed },
      ],
    });
  }

  // The effect depends on the boolean, not on the submission, so other changes to the submission
  // don't send again. When the state goes from ordered to failed and back to ordered, it runs once
  // for each order. The promise is dropped because the outcome is read from the store.
  useEffect(() => {
    if (request && isOrdered) void sendSubmitSuspension(request);
  }, [isOrdered, request]);

  if (request && submission?.state === "done")
    return <Confirmed request={request} content={submission.confirmation} onDone={navigation.goBack} />;
  // Effects run after rendering, so there is a render in which the state is still `ordered`.
  // Without counting that as under way, the failure page would show before anything was sent.
  if (isUnderWay) {
    return (
      <Page>
        <Words isTitle isCentered styleName="headingLgBold" text={text("suspension.submitting")} />
        <LoadingSpinner />
      </Page>
    );
  }
  // The outcome is part of the text keys: "unanswered" reads `suspension.unanswered` and
  // `suspension.unansweredHelp`. A missing submission counts as not submitted.
  const outcome = submission?.state === "unanswered" ? "unanswered" : "notSubmitted";
  // Only a failed submission carries a reason. Its title and text win over the general words, and
  // `||` lets an empty one fall back too.
  const reason = submission?.state === "failed" ? submission.reason : undefined;
  // A refused request goes back to the review, since ordering it unchanged would repeat what was
  // refused. Other failures and unanswered requests are ordered again as they are. The button
  // needs both a request and a submission.
  return (
    <ProgressBarModal
      testID="SuspendConfirmationError"
      headerText={reason?.title || text(`suspension.${outcome}`)}
      subTitle={reason?.text || text(`suspension.${outcome}Help`)}
      footer={
        request &&
        submission && (
          <Button
            label={text("suspension.tryAgain")}
            onPress={() =>
              submission.state === "failed" && submission.isRefused
                ? reviewAnew(request)
                : orderSuspension(request.accountNumber)
            }
          />
        )
      }
    >
      {request && <RequestFacts request={request} />}
      <ContactQuarvelFooter />
    </ProgressBarModal>
  );
}

interface ConfirmedProps {
  request: SuspensionRequest;
  content: SuspensionConfirmation;
  onDone: () => void;
}

/**
 * A component of its own, because its page-load hook must run only once the suspension is done,
 * and a hook can't follow the early returns above.
 */
function Confirmed({ request, content: sent, onDone }: ConfirmedProps) {
  const content = wordsOf("confirmed", sent);
  usePageLoad(content.analytics?.pageLoad);

  // The click is reported before the calendar is asked, so it counts whatever comes of that. The
  // entry runs from the start day to the day of restoring, and a missing title becomes an empty
  // one.
  function addToCalendar() {
    reportClick(content.analytics?.addToCalendarLinkClickAnalytics);
    void addAppointmentToCalendar({
      startDate: calendarMoment(request.requestedDate),
      endDate: calendarMoment(request.autoRestoreDate),
      allDay: true,
      title: content.addToCalendarTitle ?? "",
      notes: content.addToCalendarNotes,
    });
  }

  return (
    <Page footer={<Button label={text("suspension.done")} onPress={onDone} />}>
      <Notice pictogram="CheckCircle" title={content.title} description={content.subTitle} />
      <RequestFacts request={request} confirmationNumber={content.confirmationNumber} />
      <View style={styles.section}>
        <Words isTitle styleName="headingSmBold" text={content.furtherInformationHeading} />
        <Rows>
          <Row
            icon={<MyQuarvelPictograms.Calendar size={IconSize._3XL} />}
            title={content.addToCalendarLabel}
            onPress={addToCalendar}
          />
        </Rows>
      </View>
      <View style={styles.section}>
        <Words isTitle styleName="headingSmBold" text={content.notesHeading} />
        <Words styleName="bodySmRegular" color="textBodySubtle" text={content.notes} />
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({ section: { gap: Space.sm } });
