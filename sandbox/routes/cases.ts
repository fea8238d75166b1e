/*
 * Serves the support cases of a signed-in customer: the list, the steps that create a case, and
 * what is added to one later. Reading and creating go straight to the data modules, while a note
 * and a document both pass caseForReply before reply stores them. Forms with files carry their
 * fields as JSON text in payload, so those handlers parse it first.
 */
import { API_EXPERIENCE, API_ROUTES } from "@quarvel/core/config/routes";
import type { DocumentBody, FeedbackBody, NoteBody } from "@quarvel/features/support/case-service";
import { caseFlow, dynamicStep } from "../data/support/case-flow/flow";
import { submit } from "../data/support/case-flow/submission";
import { caseListAnswer, reasonCodes } from "../data/support/caseList";
import { caseOf, caseState, isAtMessageLimit, reply } from "../data/support/cases";
import { helpDeskOf } from "../data/support/moreHelp";
import { ownAccount } from "../frame/guards";
import { type Call, defineRoutes, refuse } from "../frame/routes";

const at = (route: keyof typeof API_ROUTES.CASE_MANAGEMENT) =>
  API_EXPERIENCE + API_ROUTES.CASE_MANAGEMENT[route];

const SUCCESS = { status: "SUCCESS" };

/**
 * Gives the case only if it can still take a message. A closed case and one at its message limit
 * both end in 409, before anything is stored.
 */
function caseForReply(call: Call, { ban, caseNumber }: Pick<NoteBody, "ban" | "caseNumber">) {
  // Inside a form's payload the frame's guard does not see the account.
  ownAccount(call.customer, ban);
  const found = caseOf(call, caseNumber);
  return caseState(call, found) === "closed" || isAtMessageLimit(found) ? refuse(409) : found;
}

export default defineRoutes({
  [`GET ${at("caseList")}`]: caseListAnswer,
  [`GET ${at("caseCreation")}`]: (call) =>
    call.query.paramsKey ? dynamicStep(call, call.query.paramsKey) : caseFlow(call),
  // The payload is text inside a form, and JSON.parse throws if it is malformed, so submit never
  // sees half a case.
  [`POST ${at("caseSubmission")}`]: (call) => submit(call, JSON.parse(call.body.payload)),

  [`POST ${at("caseAddNote")}`]: (call) => {
    const note: NoteBody = call.body;
    reply(call, caseForReply(call, note), note.customerNote);
    return SUCCESS;
  },
  [`POST ${at("caseAdditionalInfoUpdateForm")}`]: (call) => {
    const document: DocumentBody = JSON.parse(call.body.payload);
    // Arguments are worked out from left to right: a closed case gives 409 even when the file is
    // missing, and a missing file gives 400 before reply runs.
    reply(call, caseForReply(call, document), document.comments, call.files[0]?.name ?? refuse(400));
    return SUCCESS;
  },

  [`GET ${at("feedbackCodes")}`]: (call) => reasonCodes(call),
  [`POST ${at("feedBackSubmit")}`]: (call) => {
    const { caseNumber, rating }: FeedbackBody = call.body;
    // Uses caseOf and not caseForReply, so a closed case can be rated too. A rating sent as "4" is
    // stored as the number 4.
    caseOf(call, caseNumber).rating = Number(rating);
    return SUCCESS;
  },

  /** { isDown: true } gives the more-help cards their error form. */
  "POST /sandbox/more-help": (call) => Object.assign(helpDeskOf(call), { isDown: !!call.body?.isDown }),
});
