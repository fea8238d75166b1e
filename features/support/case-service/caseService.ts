/*
 * Sends the support-case requests and hands their outcomes back as pairs of error and answer, so
 * callers look at the first entry. Reads pass a check on the answer's shape, while notes,
 * documents and ratings go through save, which takes a non-empty payload as proof that they were
 * stored. Request bodies come from posting, or from uploading where a file may go along. On the
 * way back, logged records a failure without changing it.
 */
import { API_ROUTES, appConfig } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import {
  ask,
  NotConfirmed,
  network,
  RequestMethod,
  type RequestOptions,
  servicePath,
  tell,
  unlessRefused,
} from "@quarvel/core/network";
import { withConfirmed } from "@quarvel/core/sending";
import {
  getAtPath,
  getErrorMessage,
  isEmpty,
  isRecord,
  type ServiceResult,
  setAtPath,
  toErrorWithMessage,
  until,
} from "@quarvel/core/utils/pure";
import type { CaseFlow, SubmissionAnswer } from "@quarvel/features/support/case-names";
import type { CaseListAnswer } from "@quarvel/features/support/state";
import { appendFile, type PickedFile } from "@quarvel/platform/files";

const ROUTES = API_ROUTES.CASE_MANAGEMENT;

/** A picture of several megabytes takes its time on a slow line. */
const UPLOAD_TIMEOUT_MS = 120_000;

export interface NoteBody {
  ban: string;
  caseNumber: string;
  customerNote: string;
}

/**
 * Travels as one JSON string beside the file, not as separate form fields.
 */
export interface DocumentBody {
  ban: string;
  caseNumber: string;
  taskId: string;
  title: string;
  path: string;
  comments: string;
}

export interface FeedbackBody {
  ban: string;
  caseNumber: string;
  customerComments: string;
  reasonForLowRating: string;
  rating: string;
}

/**
 * Takes a request that is already under way and passes its pair on unchanged. The error's message
 * is appended directly to logText, which is why the texts given here end in a space.
 */
async function logged<Answer>(
  logText: string,
  pending: Promise<ServiceResult<Answer>>,
): Promise<ServiceResult<Answer>> {
  const result = await pending;
  if (result[0]) logger.info(logText + getErrorMessage(result[0]));
  return result;
}

const posting = (bodyParams: object): RequestOptions => ({ requestMethod: RequestMethod.POST, bodyParams });

/**
 * The attachment field is in the form either way, blank when there is no file. The form then takes
 * the place of a plain body in posting, with the longer timeout added.
 */
async function uploading(payload: object, attachment?: PickedFile): Promise<RequestOptions> {
  const form = new FormData();
  if (attachment) await appendFile(form, "attachment", attachment);
  else form.append("attachment", "");
  form.append("payload", JSON.stringify(payload));
  return { ...posting(form), timeout: UPLOAD_TIMEOUT_MS };
}

/** Whatever the answer is, it says that a reply was saved; an empty one doesn't. */
async function save(route: string, options: RequestOptions): Promise<ServiceResult<unknown>> {
  const [error, payload] = await tell(route, { ...options, needsPayload: true });
  // An error from tell is passed on as it is. A reply without an error but with an empty payload
  // becomes NotConfirmed, so success from here means there was something in the payload.
  return error || isEmpty(payload) ? [error ?? new NotConfirmed(), undefined] : [undefined, payload];
}

/** The whole flow, or the one step that is named. */
export const askCaseCreation = (step?: { paramsKey: string; selectedBan: string }) =>
  logged(
    "Internet Support Case Creation api returned an error ",
    ask<CaseFlow>(ROUTES.caseCreation, step && { queryParams: step }, ({ steps }) =>
      step ? isRecord(steps?.[step.paramsKey]) : !isEmpty(steps),
    ),
  );

const KNOWN_AMOUNT = "customerNeed.chargeInfo.knownPayment.existingPaymentMethod.amount";

/** The form keeps amounts as text; the back end wants this one as a number. */
export async function submitCase(newCase: object, attachment?: PickedFile) {
  // A missing or empty amount leaves the case as it was; converting an empty text would give 0. A
  // text such as "45.50" goes out as the number 45.5.
  const amount = getAtPath(newCase, KNOWN_AMOUNT);
  const payload = amount ? setAtPath(newCase, KNOWN_AMOUNT, Number(amount)) : newCase;
  return logged(
    "Error occured while submitting case document: ",
    ask<SubmissionAnswer>(ROUTES.caseSubmission, await uploading(payload, attachment)).then(unlessRefused),
  );
}

export const sendNote = (body: NoteBody) =>
  logged("Error occured while sending note: ", save(ROUTES.caseAddNote, posting(body)));

/**
 * The file is required here, whereas submitCase may go without one.
 */
export const sendDocumentFormData = async (attachment: PickedFile, payload: DocumentBody) =>
  logged(
    "Error occured while uploading document: ",
    save(ROUTES.caseAdditionalInfoUpdateForm, await uploading(payload, attachment)),
  );

/**
 * Ties the list read here to the changes that keepChange.ts keeps, which give this same name as
 * their reading. Both sides have to use the one constant.
 */
export const CASES = "cases";

export async function refreshCaseList(options?: RequestOptions): Promise<ServiceResult<CaseListAnswer>> {
  const [error, answer] = await logged(
    "Error refreshing case list: ",
    ask<CaseListAnswer>(ROUTES.caseList, options, ({ caseList }) => Array.isArray(caseList)),
  );
  // A good answer goes through withConfirmed before anyone sees it, so callers store the list with
  // that step already applied.
  return error ? [error, undefined] : [undefined, withConfirmed(CASES, answer)];
}

export const feedbackReasonList = () =>
  logged("Error occured while fetching reason code: ", askReasonCodes());

/**
 * Accepts two shapes of payload: the array of codes itself, or a record that holds it under
 * reasonCodes. An empty array counts as a failure, so a successful result has at least one code to
 * offer.
 */
async function askReasonCodes(): Promise<ServiceResult<string[]>> {
  const [error, answer] = await until(
    network.sendRequest<unknown>(appConfig.brenlowBaseUrl, servicePath(ROUTES.feedbackCodes)),
  );
  if (error) return [toErrorWithMessage(error), undefined];
  const { payload } = answer;
  const codes = isRecord(payload) ? payload.reasonCodes : payload;
  return Array.isArray(codes) && codes.length > 0
    ? [undefined, codes]
    : [new Error("The answer names no reasons"), undefined];
}

export const feedbackReasonSubmit = (body: FeedbackBody) =>
  logged("Error occured while submitting feedback: ", save(ROUTES.feedBackSubmit, posting(body)));
