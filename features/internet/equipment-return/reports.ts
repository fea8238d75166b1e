/*
 * Turns the analytics that come with a return into what can be reported. One function fills in the
 * result of a submission; the other checks a page load of unknown shape and gives null unless it
 * is complete.
 */
import type { FormResponse, PageLoad } from "@quarvel/core/analytics";
import { isRecord } from "@quarvel/core/utils/pure";
import type { ReturnEquipmentInfo } from "./returnEquipment";

/** Unlike everywhere else, a failure is "1". */
const ANALYTICS_STATUS_CODE = { success: "0", error: "1" } as const;
/**
 * Runs the other way from the status code: a success is 1 here and "0" there.
 */
const ANALYTICS_SUCCESS_FLAG = { success: 1, failure: 0 } as const;

const EventCode = {
  returnEquipmentSubmit: "myQuarvel_Native_Support_Internet_ReturnEquipment_Submit",
  cancelEWCSSubmit: "myQuarvel_Native_Support_Internet_Cancel_EWCS_Submit",
} as const;

export function formResponseOf(
  info: ReturnEquipmentInfo,
  isCancellation: boolean,
  isDone: boolean,
): FormResponse | undefined {
  // Without a template there is nothing to report, and the result is undefined.
  const template = info.analytics?.[isCancellation ? "swipeEWCSCancel" : "swipeSubmit"]?.data;
  // The destination is the page that the confirmation reports, then the template's own link, then
  // an empty text.
  const confirmation = isCancellation ? info.cancelEWCSConfirmation : info.confirmation;
  return (
    template && {
      ...template,
      statusCode: ANALYTICS_STATUS_CODE[isDone ? "success" : "error"],
      successFlag: ANALYTICS_SUCCESS_FLAG[isDone ? "success" : "failure"],
      eventCode: isCancellation ? EventCode.cancelEWCSSubmit : EventCode.returnEquipmentSubmit,
      linkDestinationUrl:
        confirmation?.analytics?.pageLoad?.data?.locationUrl ?? template.linkDestinationUrl ?? "",
    }
  );
}

const PAGE_FIELDS = ["friendlyPageName", "locationUrl", "pageFunction", "lineOfBusiness", "flowCode"];

/** The server sends a page load bare or under `data`, and at times incomplete. */
export function extractPageLoad(input: unknown): PageLoad | null {
  if (!isRecord(input)) return null;
  const page = isRecord(input.data) ? input.data : input;
  // An empty text counts as missing, so one blank field rejects the whole page load.
  if (!PAGE_FIELDS.every((field) => typeof page[field] === "string" && page[field])) return null;
  // Only the known fields are copied, and optionalData only when it is a record; whatever else was
  // sent is dropped.
  const fields = isRecord(page.optionalData) ? [...PAGE_FIELDS, "optionalData"] : PAGE_FIELDS;
  return Object.fromEntries(fields.map((field) => [field, page[field]]));
}
