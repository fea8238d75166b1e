/*
 * Strips keys from an event's optional data that its kind of event need not send. Each exported
 * filter hands one helper a key test and gets a new object back, so the caller's data stays as it
 * was.
 */
import type { OptionalData } from "../types";

const REPORTED_ELSEWHERE = ["linkDestinationUrl", "&&products", "&&events"];

function without(data: OptionalData, isRedundant: (key: string) => boolean): OptionalData {
  return Object.fromEntries(Object.entries(data).filter(([key]) => !isRedundant(key)));
}

/** Page and user fields belong to page loads; the service joins them with the other events itself. */
export const removeFieldsRedundantForAllMorvaskEvents = (data: OptionalData): OptionalData =>
  without(
    data,
    (key) =>
      key.includes("page") ||
      (key.includes("user") && !key.includes("user.uuid")) ||
      REPORTED_ELSEWHERE.includes(key),
  );

const PAGE_DETAILS = ["page.category.pageFunction", "page.pageInfo.flowCode", "page.pageInfo.lineOfBusiness"];

/**
 * Page keys stay here unless listed above: "page.location.url" passes, "page.pageInfo.flowCode"
 * goes. The key "user.focusBan", which the filter for all events drops, is kept too.
 */
export const removeFieldsRedundantForPageLoad = (data: OptionalData): OptionalData =>
  without(
    data,
    (key) =>
      (key.includes("user") && !key.includes("user.uuid") && !key.includes("user.focusBan")) ||
      REPORTED_ELSEWHERE.includes(key) ||
      PAGE_DETAILS.includes(key),
  );

const FORM_DETAILS = ["linkDestinationUrl", "statusCode", "successFlag", "morvaskOptionalData"];

export const removeRedundantFieldsForMorvaskFormResponse = (data: OptionalData): OptionalData =>
  without(data, (key) => FORM_DETAILS.includes(key));
