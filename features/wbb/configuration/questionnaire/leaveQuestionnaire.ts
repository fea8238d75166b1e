/*
 * Holds the ways out of the questionnaire, which all lead to the configuration page. Each passes
 * the failure count as a parameter, because the questionnaire keeps none between visits; the count
 * has to come back in when it is opened again.
 */
import { WbbStackScreenName } from "@quarvel/features/wbb/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { text } from "../texts";
import type { QuestionnaireLabels } from "./questionnaireService";

const MIN_PREVIOUS_FAILURES_FOR_ESCALATED_ERROR = 2;

const { WBB_CONFIGURATION } = WbbStackScreenName;

/** Back to the choice, which keeps count of the failures. */
export const closeQuestionnaire = (questionerFailuresCount: number) =>
  rootNavigation.navigate(WBB_CONFIGURATION, { questionerFailuresCount });

export const acceptRecommendation = (isBoosterRecommended: boolean, questionerFailuresCount: number) =>
  rootNavigation.navigate(WBB_CONFIGURATION, {
    userAcceptedRecommendation: isBoosterRecommended,
    questionerFailuresCount,
  });

/** Whatever fails ends the questions: the customer can choose without them. */
export function failQuestionnaire(earlierFailures: number, labels: QuestionnaireLabels = {}): void {
  // With 0 or 1 earlier failures the words are ordinary; with 2, so at the third failure, they are
  // the graver ones.
  const isEscalated = earlierFailures >= MIN_PREVIOUS_FAILURES_FOR_ESCALATED_ERROR;
  const [title, content] = isEscalated
    ? (["errorTitleEscalated", "errorContentEscalated"] as const)
    : (["errorTitle", "errorContent"] as const);
  // An empty label counts as missing, too, and the app's own text takes its place.
  showToast({
    title: labels[title] || text(`wbbQuestionnaire.${title}`),
    text: labels[content] || text(`wbbQuestionnaire.${content}`),
    iconType: isEscalated ? ToastIconType.ERROR : ToastIconType.ERROR_ALERT_ICON,
  });
  closeQuestionnaire(earlierFailures + 1);
}
