import { API_ROUTES } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { ask, RequestMethod, type RequestOptions } from "@quarvel/core/network";
import {
  getAtPath,
  getErrorMessage,
  isRecord,
  type ServiceResult,
  setAtPath,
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

type IsWhole<Answer> = (answer: Partial<Answer>) => boolean;

async function logged<Answer>(
  logText: string,
  pending: Promise<ServiceResult<Answer>>,
): Promise<ServiceResult<Answer>> {
  const result = await pending;
  if (result[0]) logger.info(logText + getErrorMessage(result[0]));
  return result;
}

const posting = (bodyParams: object): RequestOptions => ({ requestMethod: RequestMethod.POST, bodyParams });

async function upload<Answer extends object>(
  route: string,
  payload: object,
  attachment?: PickedFile,
  isWhole?: IsWhole<Answer>,
): Promise<ServiceResult<Answer>> {
  const form = new FormData();
  if (attachment) await appendFile(form, "attachment", attachment);
  else form.append("attachment", "");
  form.append("payload", JSON.stringify(payload));
  return ask(route, { ...posting(form), timeout: UPLOAD_TIMEOUT_MS }, isWhole);
}

/** The whole flow, or the one step that is named. */
export const askCaseCreation = (step?: { paramsKey: string; selectedBan: string }) =>
  logged(
    "Internet Support Case Creation api returned an error ",
    ask<CaseFlow>(ROUTES.caseCreation, step && { queryParams: step }, ({ steps, firstStep = "" }) =>
      isRecord(steps?.[step?.paramsKey ?? firstStep]),
    ),
  );

const KNOWN_AMOUNT = "customerNeed.chargeInfo.knownPayment.existingPaymentMethod.amount";

/** The form keeps amounts as text; the back end wants this one as a number. */
export function submitCase(newCase: object, attachment?: PickedFile) {
  const amount = getAtPath(newCase, KNOWN_AMOUNT);
  const payload = amount ? setAtPath(newCase, KNOWN_AMOUNT, Number(amount)) : newCase;
  return logged(
    "Error occured while submitting case document: ",
    upload<SubmissionAnswer>(
      ROUTES.caseSubmission,
      payload,
      attachment,
      ({ steps }) => !!steps?.caseConfirmation,
    ),
  );
}

export const sendNote = (body: NoteBody) =>
  logged("Error occured while sending note: ", ask<object>(ROUTES.caseAddNote, posting(body)));

export const sendDocumentFormData = (attachment: PickedFile, payload: DocumentBody) =>
  logged(
    "Error occured while uploading document: ",
    upload<object>(ROUTES.caseAdditionalInfoUpdateForm, payload, attachment),
  );

export const refreshCaseList = () =>
  logged(
    "Error refreshing case list: ",
    ask<CaseListAnswer>(ROUTES.caseList, undefined, ({ caseList }) => Array.isArray(caseList)),
  );

export const feedbackReasonList = () =>
  logged(
    "Error occured while fetching reason code: ",
    ask<{ reasonCodes: string[] }>(
      ROUTES.feedbackCodes,
      undefined,
      ({ reasonCodes }) => Array.isArray(reasonCodes) && reasonCodes.length > 0,
    ),
  );

export const feedbackReasonSubmit = (body: FeedbackBody) =>
  logged("Error occured while submitting feedback: ", ask<object>(ROUTES.feedBackSubmit, posting(body)));
