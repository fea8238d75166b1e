/*
 * Checks the rules behind the message screens as plain functions, without rendering anything:
 * sections and times, row texts, counts, links in a text, and what a mail may load. Today's date
 * is passed in, so the results do not depend on the day of the run.
 */
import { expect, it } from "vitest";
import type { MessageCenterMessage } from "./answers";
import { getSegments } from "./inbox/labels";
import { buildSectionsFromMessages } from "./inbox/sections";
import { findUrlsInText } from "./message/findUrlsInText";
import { handleNavigateFromMailBodyWebView } from "./message/mailNavigation";
import { buildMessageText } from "./messages";
import { formatTimestamp } from "./times";

/**
 * A small base that the cases spread their own fields over.
 */
const message: MessageCenterMessage = { id: "1", type: "push", status: "sent" };
/**
 * A Monday. March 13, two days before, still counts as this week, while March 8, seven days
 * before, does not, so the sections go by distance in days and not by calendar weeks.
 */
const TODAY = "2027-03-15";

// The times on both sides of midnight fix where a day ends. A time after today still goes under
// today, and one that cannot be read goes under older and shows nothing.
it.each([
  { sentAt: "2027-03-16T09:00", section: "today", shown: "9:00 AM" },
  { sentAt: "2027-03-15T00:00", section: "today", shown: "12:00 AM" },
  { sentAt: "2027-03-14T23:59", section: "yesterday", shown: "11:59 PM" },
  { sentAt: "2027-03-14T00:00", section: "yesterday", shown: "12:00 AM" },
  { sentAt: "2027-03-13T23:59", section: "thisWeek", shown: "Mar 13" },
  { sentAt: "2027-03-08T23:59", section: "thisMonth", shown: "Mar 8" },
  { sentAt: "2026-12-31T12:00", section: "older", shown: "Dec 31, 2026" },
  { sentAt: "soon", section: "older", shown: "" },
])("a message of $sentAt stands under $section", ({ sentAt, section, shown }) => {
  expect(buildSectionsFromMessages([{ ...message, sentAt }], TODAY)).toMatchObject([{ key: section }]);
  // Formatted times can have a no-break space before AM or PM, so any blank is made a plain one.
  expect(formatTimestamp(sentAt, TODAY).replace(/\s/g, " ")).toBe(shown);
});

it("sorts what comes in any order into one section for each age", () => {
  const sent = ["2027-03-15T08:00", "2027-01-01T08:00", "2027-03-15T09:00"];
  const sections = buildSectionsFromMessages(
    sent.map((sentAt, index) => ({ ...message, id: String(index), sentAt })),
    TODAY,
  );
  // Newest first within a section: 9:00 (2) stands before 8:00 (0), and January (1) follows in a
  // section of its own.
  expect(sections.map(({ data }) => data.map(({ id }) => id))).toEqual([["2", "0"], ["1"]]);
});

it.each([
  { given: { title: "Title", body: "Body", summary: "Summary" }, title: "Title", preview: "Summary" },
  { given: { body: "Body", summary: "Summary" }, title: "Body", preview: "" },
  { given: { type: "sms", title: "Title", body: "Body" }, title: "Body", preview: "" },
  { given: { type: "email", title: "", body: "Body" }, title: "Email from Quarvel", preview: "" },
  { given: { type: "fax", title: "Title" }, title: "", preview: "" },
])("the row of $given says $title", ({ given, title, preview }) => {
  expect(buildMessageText({ ...message, ...given })).toEqual({ title, preview });
});

it("cuts big counts short for the eye, but not for the ear", () => {
  const texts = {
    buttonAllMessages: "All [[TOTAL_MESSAGES]]",
    buttonUnreadMessages: "New [[NUM_OF_UNREAD]]",
  };
  // 99 is the last number shown in full. From 100 on the label says 99+, while the accessible name
  // keeps the real count.
  expect(getSegments({ all: 100, unread: 99 }, texts)).toMatchObject([
    { label: "All 99+", accessibilityLabel: "All, 100 messages" },
    { label: "New 99" },
  ]);
});

// Closing punctuation stays out of a link, digits inside an address or an order number are no
// phone number, and a missing blank after a full stop makes no address.
it.each([
  ["See https://quarvel.com/pay?a=1.", ["URL https://quarvel.com/pay?a=1"]],
  ["(at www.quarvel.com/help), or quarvel.com!", ["URL www.quarvel.com/help", "URL quarvel.com"]],
  ["https://quarvel.com/orders/8005550199", ["URL https://quarvel.com/orders/8005550199"]],
  ["Track it: qvl.co/abc123. Up to 1.5GB/mo, 9 a.m./p.m.", ["URL qvl.co/abc123"]],
  // Without its last letters it would lead to somebody else.
  ["Pay at quarvel.com.mx/pagar", ["URL quarvel.com.mx/pagar"]],
  ["Write to 8005550199@txt.quarvel.com.", ["EMAIL 8005550199@txt.quarvel.com"]],
  [
    "Call (800) 555-0199 or +1 800.555.0198.",
    ["PHONE_NUMBER (800) 555-0199", "PHONE_NUMBER +1 800.555.0198"],
  ],
  ["Order 12-8005550199, #8005550199 and 800555019912 cost $184.37.Thanks", []],
  ["$45 incl.taxes/fees in St.Louis/MO", []],
  ["native://payBill javascript:alert(1) https://", []],
])("finds the links in %s", (text, links) => {
  // Compared as a whole list, so the order of the links and any surplus one count too.
  expect(findUrlsInText(text).map(({ linkType, url }) => `${linkType} ${url}`)).toEqual(links);
});

it.each([
  { switches: { includePhoneNumbers: false }, links: ["quarvel.com", "care@quarvel.com"] },
  { switches: { includeEmailAddresses: false }, links: ["quarvel.com", "800-555-0199"] },
])("leaves as plain text what $switches rules out", ({ switches, links }) => {
  const found = findUrlsInText("See quarvel.com, call 800-555-0199 or write to care@quarvel.com", switches);
  expect(found.map(({ url }) => url)).toEqual(links);
});

// Each piece looks like the start of a link over and over; a search that began anew at each one
// and ran to the end would take time by the square of the length.
it.each(["a.", "a", "1-", "a@a.", "www.a..."])("is not kept busy by endless %s", (piece) => {
  const start = performance.now();
  // Makes texts of 50,000 to 400,000 characters, depending on the piece.
  findUrlsInText(piece.repeat(50_000));
  expect(performance.now() - start).toBeLessThan(2000);
});

it.each([
  {
    what: "itself, with a blank encoded",
    request: { url: "https://mail.quarvel.example/my%20bill" },
    step: "load",
  },
  { what: "a page in its place", step: "refuse" },
  { what: "a frame", request: { isTopFrame: false }, step: "load" },
  { what: "a native link in a frame", request: { isTopFrame: false, url: "native://pay" }, step: "refuse" },
  {
    what: "a place in it that was clicked",
    request: { url: "https://mail.quarvel.example/my%20bill#fees", isClick: true },
    step: "load",
  },
  { what: "a clicked link", request: { isClick: true }, step: "leave" },
])("a mail that asks for $what: $step", ({ request, step }) => {
  // Unless a case says otherwise, the request is for a foreign page in the top frame without a
  // click, which is all that the second case tests.
  const asked = { url: "https://example.com/", isClick: false, isTopFrame: true, ...request };
  // The mail's own address has a plain blank here where the requests have %20, so comparing the
  // raw strings would refuse the mail itself.
  expect(handleNavigateFromMailBodyWebView(asked, "https://mail.quarvel.example/my bill")).toBe(step);
});
