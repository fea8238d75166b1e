/*
 * Checks how a refusal is read from the shapes a failure can take: a request's error, a query's
 * error, one wrapped as a cause, or a success that holds a refusal. `refusalOf` gives the words
 * for the customer, `refusalKind` falls back on the status, and `refusalInside` looks into
 * successes.
 */
import { expect, it } from "vitest";
import { HttpError, NotMade, RefusedInside, refusalInside, refusalKind, refusalOf } from ".";

const soldOut = {
  errorId: "E17",
  errorTitle: "This color has sold out",
  errorMessage: "Choose another one.",
};
const reason = { title: "This color has sold out", text: "Choose another one." };
const refused = (body: unknown, status = 409) => new HttpError({ status }, body);

// A row without `says` expects undefined. A message without a title is not shown to customers, and
// a 503 yields no reason even though its body has a title.
it.each([
  { what: "a request", failure: refused(soldOut), says: reason },
  { what: "one whose words stand under its error", failure: refused({ error: soldOut }), says: reason },
  { what: "a query", failure: { status: 409, data: { error: soldOut } }, says: reason },
  { what: "an answer that reads as a success", failure: new RefusedInside(soldOut), says: reason },
  {
    what: "a failure that was wrapped",
    failure: new Error("Not added", { cause: refused(soldOut) }),
    says: reason,
  },
  { what: "a title alone", failure: refused({ errorTitle: "No" }), says: { title: "No", text: "" } },
  { what: "words for the log", failure: refused({ errorId: "E17", errorMessage: "SKU_GONE" }) },
  { what: "a gateway that fails", failure: refused(soldOut, 503) },
  { what: "a change that was seen not to be made", failure: new NotMade(refused(soldOut, 500)) },
])("reads the carrier's reason out of $what, if it is one", ({ failure, says }) => {
  expect(refusalOf(failure)).toEqual(says);
});

// The two 403 rows by request differ only in their body: an empty record is the back end speaking,
// no record at all is not.
it.each([
  { what: "this user may not do", failure: refused({}, 403), kind: "notAllowed" },
  { what: "this user may not do, by a query", failure: { status: 403, data: {} }, kind: "notAllowed" },
  { what: "a bot defence stops with a page of its own", failure: refused(undefined, 403) },
  { what: "has gone", failure: new Error("Not saved", { cause: refused({}, 410) }), kind: "hasChanged" },
  { what: "was filled in wrongly", failure: refused({}, 400) },
])("knows what $what", ({ failure, kind }) => {
  expect(refusalKind(failure)).toBe(kind);
});

// An empty `errorId` counts as none, at the top as well as under `error`.
it.each([
  { answer: { errorId: "E17" }, isRefusal: true },
  { answer: { error: { errorId: "E17" } }, isRefusal: true },
  { answer: { error: { errorId: "" }, errorId: "" }, isRefusal: false },
  { answer: { error: "none" }, isRefusal: false },
  { answer: "E17", isRefusal: false },
])("takes $answer inside a success for a refusal: $isRefusal", ({ answer, isRefusal }) => {
  expect(Boolean(refusalInside(answer))).toBe(isRefusal);
});
