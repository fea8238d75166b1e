/*
 * Groups the test ids of the details, activities and feedback, each list under its own name.
 * Components read them by key, as in caseDetailTestId.replyToAgent.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";

export const caseDetailTestId = createIdsMap(["replyToAgent"], "CaseDetail");

export const caseActivitiesTestId = createIdsMap(
  ["infoNeedTemplate", "responseTemplate", "imageIcon", "documentIcon", "fileName"],
  "CaseActivities",
);

export const caseFeedbackTestIds = createIdsMap(
  [
    "starLabel",
    "starIcons",
    "modalHeader",
    "modalSubHeader",
    "submit",
    "reasonCodesContainer",
    "inputContainer",
  ],
  "CaseFeedback",
);
