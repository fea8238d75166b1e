/*
 * Takes a chosen star rating through to the server. A low rating first picks a reason from
 * ReasonCodes and then writes a comment; a high one goes straight to the comment. The submit
 * button runs handleSubmit through useSend, and a success calls onRated, after which the parent
 * hides the sheet. The rating comes from the parent, while the reason and comment live here for as
 * long as the modal is mounted.
 */
import { mayHaveArrived } from "@quarvel/core/network";
import { sendOrLook, useSend } from "@quarvel/core/sending";
import {
  BoxesPlaceholder,
  feedbackReasonList,
  feedbackReasonSubmit,
  refreshAfterChange,
  refreshCaseList,
} from "@quarvel/features/support/case-service";
import type { CaseFeedbackLabels, SupportCase } from "@quarvel/features/support/state";
import { Button } from "@quarvel/ui/design-system/button";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { TextArea } from "@quarvel/ui/design-system/text-area";
import { Space } from "@quarvel/ui/design-system/tokens";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { Sheet, Words } from "@quarvel/ui/page-pieces";
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import {
  aboutCase,
  CmCtaName,
  CmPageName,
  sendEventAnalytics,
  sendLinkClickAnalytics,
  sendPageLoadAnalytics,
} from "../analytics";
import { caseFeedbackTestIds as ids } from "../testIds";
import { text } from "../texts";
import type { CaseWithBan } from "../WithCases";

/**
 * Ratings 4 and 5 skip the reasons and may be sent without a comment. Ratings 1 to 3 need both.
 */
const LOWEST_POSITIVE_RATING = 4;

/** Nobody knows of a case that doesn't say whether it still asks for a rating. */
function isRated(supportCase?: SupportCase): boolean | undefined {
  // A showFeedback of true gives false, and false gives true. Undefined has to stay apart from
  // false, because handleSubmit reads it as "can't be told".
  const showFeedback = supportCase?.caseDetails?.showFeedback;
  return showFeedback === undefined ? undefined : !showFeedback;
}

/**
 * The parent owns the visibility: both callbacks lead it to set isVisible to false, onClose
 * without a rating sent and onRated after one.
 */
interface CaseFeedbackModalProps {
  supportCase: CaseWithBan;
  labels: CaseFeedbackLabels;
  rating: number;
  isVisible: boolean;
  onClose: () => void;
  onRated: () => void;
}

export function CaseFeedbackModal({
  supportCase,
  labels,
  rating,
  isVisible,
  onClose,
  onRated,
}: CaseFeedbackModalProps) {
  const isPositive = rating >= LOWEST_POSITIVE_RATING;
  // While this is empty, a low rating stays on the step with the reasons.
  const [reason, setReason] = useState("");
  const [comment, setComment] = useState("");

  // Reports the step the sheet opens with. The later move of a low rating from reasons to comment
  // is reported in handleReasonSelected, as isPositive doesn't change then.
  useEffect(() => {
    sendPageLoadAnalytics(isPositive ? CmPageName.feedbackComments : CmPageName.feedbackReason);
  }, [isPositive]);

  // Setting the reason is what switches to the comment step. Nothing here clears it, so choosing
  // another reason takes a new opening.
  function handleReasonSelected(code: string) {
    sendLinkClickAnalytics(`ReasonCode_${code}`, CmPageName.feedbackComments);
    sendPageLoadAnalytics(CmPageName.feedbackComments);
    setReason(code);
  }

  async function handleSubmit() {
    const { caseNumber, ban } = supportCase;
    // The thing names the case and the wish its rating, so 2 stars and 5 stars for one case are
    // two wishes about the same thing.
    const result = await sendOrLook({
      name: { thing: `rating of case ${caseNumber}`, wish: rating },
      // The comment goes out as typed, blanks at its ends included, and the rating as a string
      // such as "4".
      send: () =>
        feedbackReasonSubmit({
          caseNumber,
          customerComments: comment,
          reasonForLowRating: reason,
          ban,
          rating: String(rating),
        }),
      look: refreshCaseList,
      // A case that isn't in the refreshed list gives undefined, not false, so its absence doesn't
      // count as proof that the rating failed.
      isMade: ({ caseList }) => isRated(caseList?.find((each) => each.caseNumber === caseNumber)),
      // Where no look can ever tell, a second rating does less harm than none.
      once: isRated(supportCase) !== undefined,
    });
    // The first element of the result holds the error, if there was one.
    const isSuccess = !result[0];
    // Sent for both outcomes. A failure names the comments page, because the sheet stays open
    // there.
    sendEventAnalytics({
      eventCode: CmCtaName.submitCta,
      linkName: labels.feedbackStarModalPositiveSubmit,
      page: isSuccess ? CmPageName.caseDetails : CmPageName.feedbackComments,
      isSuccess,
      optionalData: {
        feedbackComments: comment,
        feedbackReason: reason,
        feedbackStarRating: rating,
        ...aboutCase(supportCase),
      },
    });
    // Not awaited, so the customer gets the outcome without waiting for the refresh.
    void refreshAfterChange(result[0]);
    if (isSuccess) showToast({ title: text("cases.feedbackSent"), iconType: ToastIconType.SUCCESS });
    return result;
  }

  // The error and state come from the result that handleSubmit returns, so its return must stay.
  const { send, state, isSending, error } = useSend(handleSubmit, { isFinal: true, onSent: onRated });
  // For 2 stars a comment of blanks alone keeps the button disabled; for 4 stars even an empty one
  // will do.
  const isComplete = isPositive || !!comment.trim();
  const [header, subHeader] = isPositive
    ? [labels.feedbackStarModalPositiveHeader, labels.feedbackStarModalPositiveSubHeader]
    : [labels.feedbackStarModalNegativeHeader, labels.feedbackStarModalNegativeSubHeader];

  // A tap beside the sheet doesn't close it, which protects a half-written comment. The failure
  // message also depends on isComplete: its retry link sends directly, so it must vanish when a
  // low rating's comment is emptied after a failed try.
  return (
    <Sheet
      isVisible={isVisible}
      headerText={text("cases.stars", { count: rating })}
      isSaving={isSending}
      closesOnBackdrop={false}
      onCloseModal={onClose}
    >
      {isPositive || reason ? (
        <View testID={ids.inputContainer} style={styles.step}>
          <Words isTitle testID={ids.modalHeader} styleName="headingSmBold" text={header} />
          <Words testID={ids.modalSubHeader} styleName="bodyBaseRegular" color="textBody" text={subHeader} />
          <TextArea
            label={labels.feedbackStarModalPositiveTextHint}
            value={comment}
            onChangeText={setComment}
            maxLength={labels.maxCommentLength}
            readonly={isSending}
          />
          {state === "failed" && isComplete && (
            <Failure
              message={text(mayHaveArrived(error) ? "cases.feedbackNotKnown" : "cases.feedbackNotSent")}
              onRetry={send}
            />
          )}
          <Button
            testID={ids.submit}
            label={labels.feedbackStarModalPositiveSubmit}
            disabled={!isComplete}
            showSpinner={isSending}
            onPress={() => send()}
          />
        </View>
      ) : (
        <View testID={ids.reasonCodesContainer} style={styles.step}>
          <Words
            isTitle
            testID={ids.modalHeader}
            styleName="headingSmBold"
            text={labels.feedbackStarModalReasonCodeHeader}
          />
          <ReasonCodes onChoose={handleReasonSelected} />
        </View>
      )}
    </Sheet>
  );
}

/**
 * Undefined codes mean that the list hasn't come yet; an empty list counts as loaded and shows no
 * buttons.
 */
function ReasonCodes({ onChoose }: { onChoose: (code: string) => void }) {
  const [codes, setCodes] = useState<string[]>();
  const { send: load, state } = useSend(feedbackReasonList, {
    onSent: setCodes,
  });
  // The void keeps the promise from being returned, as React would take it for a cleanup function.
  // The effect depends on load, so load must keep its identity between renders or the list would
  // be fetched again and again.
  useEffect(() => void load(), [load]);

  // Checked before the codes: after a failed first load they are still undefined, and the
  // placeholder would hide the retry.
  if (state === "failed") return <Failure message={text("cases.reasonsNotLoaded")} onRetry={load} />;
  if (!codes) return <BoxesPlaceholder boxes={6} boxHeight={48} hasHeading={false} />;
  return codes.map((code) => (
    <Button key={code} testID={code} variant="secondary" label={code} onPress={() => onChoose(code)} />
  ));
}

/**
 * The wrapper around onRetry keeps arguments of the press from reaching send or load.
 */
const Failure = ({ message, onRetry }: { message: string; onRetry: () => void }) => (
  <InlineMessage
    isSpoken
    preset="urgent"
    message={message}
    link={{ text: text("cases.tryAgain"), onPress: () => onRetry() }}
  />
);

const styles = StyleSheet.create({ step: { gap: Space.sm } });
