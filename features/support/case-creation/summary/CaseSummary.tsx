/*
 * Lays out the collected answers for a last look, takes a free description and a file, and sends
 * the case. useStep supplies the step with its answers, and summaryRows turns them into rows; a
 * press on an editable row pushes that row's step over the summary. The footer button goes through
 * useSendWithRetry to submitCaseHandler, which builds the case, submits it and reports the
 * outcome. While isSending holds, the rows, the description and the file controls are locked, so
 * the page keeps showing what was sent.
 */
import { AnalyticsManager, SuccessfulStatusCodeAndFlag } from "@quarvel/core/analytics";
import { getAppSelector, useAppDispatch } from "@quarvel/core/store";
import { CaseCreationInputFieldId, type Destination } from "@quarvel/features/support/case-names";
import {
  Attachment,
  DetailRow,
  type useAttachment,
  useSendWithRetry,
} from "@quarvel/features/support/case-service";
import { ErrorType } from "@quarvel/features/support/state";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { Button } from "@quarvel/ui/design-system/button";
import { TextArea } from "@quarvel/ui/design-system/text-area";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StackActions } from "@react-navigation/native";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { caseOf } from "../answers";
import { tellNewCase } from "../newCaseSeen";
import { saveAnswer, selectSteps } from "../state";
import { StepPage } from "../step/StepPage";
import { genericActionRowTestIds as ids } from "../testIds";
import { stepLabels } from "../texts";
import { useStep } from "../useStep";
import type { useSubmission } from "../useSubmission";
import { summaryRows } from "./summaryRows";

const { ISSUE_DESCRIPTION } = CaseCreationInputFieldId;

interface CaseSummaryProps extends ScreenProps<"caseSummary"> {
  attachment: ReturnType<typeof useAttachment>;
  /**
   * Comes from outside because useSubmission takes its flow key from the route in which it is
   * called; called here, that key would be this summary's own route.
   */
  submit: ReturnType<typeof useSubmission>;
}

export function CaseSummary({ navigation, attachment, submit }: CaseSummaryProps) {
  const dispatch = useAppDispatch();
  const context = useStep();
  const { step, here, answers, account, issueType } = context;
  const { pageLabels, casePaths = {} } = step;
  const label = stepLabels(step);

  async function submitCaseHandler() {
    const newCase = caseOf(answers, casePaths, { ban: account?.ban, accountType: account?.type });
    const result = await submit(newCase, attachment.file);
    // On success the confirmation has already replaced this screen when submit returns, so what
    // follows relies only on values captured at render.
    const [error] = result;
    const data = step.analytics?.formResponse?.data;
    // Each kind of error is reported as E400 with flag 0, also a NewCaseSeen; the real error
    // reaches the caller only through the returned result.
    const status = error ? { statusCode: ErrorType.E400, successFlag: 0 } : SuccessfulStatusCodeAndFlag;
    if (data)
      AnalyticsManager.sendRNFormResponse({
        ...data,
        ...status,
        optionalData: { ...data.optionalData, issueType },
      });
    return result;
  }

  // The focus is tested before the size, because checkSize shows a toast of its own that should
  // not appear from a covered summary.
  const { send, isSending } = useSendWithRetry(submitCaseHandler, {
    labels: pageLabels,
    // Not while a step that was opened for a change lies over the summary.
    canSend: () => navigation.isFocused() && attachment.checkSize(),
    isFinal: true,
    tellOwn: tellNewCase,
  });
  // setParams merges into the route's parameters, so the dataId by which useStep finds this step
  // stays in place.
  useEffect(() => navigation.setParams({ cancelDisabled: isSending }), [navigation, isSending]);

  function onRowPress({ screen, paramsKey = "" }: Destination) {
    // A second quick press would otherwise push the step twice, since the summary stays mounted
    // beneath the step it opened.
    if (!navigation.isFocused()) return;
    // A push adds a second route with the same dataId instead of going back to the first, which
    // keeps the summary in the stack. fromReviewScreen lets useStep tell that the summary lies
    // beneath.
    navigation.dispatch(StackActions.push(screen, { dataId: paramsKey, fromReviewScreen: true }));
    reportClick(getAppSelector(selectSteps)[paramsKey]?.analytics?.linkClick?.data);
  }

  // The title keeps the text exactly as typed because the text area shows it again; trimming it
  // would swallow a space at the end of a word in progress. The separate value is trimmed: "Hi "
  // gives the title "Hi " and the value "Hi", and blanks alone give undefined.
  const saveFeedBackInput = (typed: string) =>
    dispatch(saveAnswer(ISSUE_DESCRIPTION, { title: typed, destination: here }, typed.trim() || undefined));

  return (
    <StepPage
      context={context}
      footer={<Button label={label("buttonLabel")} showSpinner={isSending} onPress={send} />}
    >
      <View>
        {summaryRows(step, answers).map(({ id, destination, ...row }) => (
          <DetailRow
            key={id}
            {...row}
            testID={ids.genericActionRowContainer}
            textTestIDs={{ title: ids.genericActionRowTitle, value: ids.genericActionRowValue }}
            disabled={isSending}
            onPress={destination && (() => onRowPress(destination))}
          />
        ))}
      </View>
      <View style={styles.extras}>
        <TextArea
          label={label("descriptionLabel")}
          value={answers.get(ISSUE_DESCRIPTION)?.title ?? ""}
          onChangeText={saveFeedBackInput}
          maxLength={step.maxDescriptionLength}
          readonly={isSending}
        />
        <Attachment attachment={attachment} disabled={isSending} />
        {!attachment.file && (
          <Button
            variant="secondary"
            label={label("uploadFileLabel")}
            disabled={isSending}
            onPress={() => attachment.choose()}
          />
        )}
      </View>
    </StepPage>
  );
}

const styles = StyleSheet.create({ extras: { gap: Space.xs } });
