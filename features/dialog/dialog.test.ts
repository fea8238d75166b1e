/*
 * Checks the dialog's helpers directly, mostly by tables whose rows hold an input and the expected
 * result. No component is rendered and no request is sent. Two tests replace something global, the
 * number formatting and the clock, and each puts it back when it finishes, so that the order of
 * the tests doesn't matter.
 */
import { HttpError, NotSent } from "@quarvel/core/network";
import { Tempo, TimeInMs } from "@quarvel/core/utils/pure";
import { expect, it, onTestFinished, vi } from "vitest";
import { applePayOffer } from "./applePayOffer";
import { DateTimeandNumberFormater } from "./appointmentValue";
import { billFileName } from "./billFileName";
import { fieldLabel } from "./fieldWords";
import { getValueMapping } from "./listRecords";
import { createMessageIds } from "./messageIds";
import { createLossWatch } from "./patience";
import { handleCardIdentifier, ValidateAmount, withDecimalPoint } from "./paymentFields";
import { returnWords } from "./typedWords";

// The longer prefixes sit on the edges of their ranges: 2720 is still a mastercard and 2721 isn't,
// and discover's run from 622126 to 622925 is tried one step outside at either end.
it.each(
  Object.entries({
    visa: ["4111"],
    mastercard: ["51", "2221", "2720"],
    amex: ["37"],
    discover: ["6445", "622126", "622925"],
    diners: ["3056", "38"],
    unknown: ["", "2200", "2721", "622125", "622926", "306"],
  }),
)("%s begins with %j", (brand, starts) => {
  // map also hands over the index and the array, so an optional second parameter of
  // handleCardIdentifier would be filled by accident here.
  expect(starts.map(handleCardIdentifier)).toEqual(starts.map(() => brand));
});

// The maximum itself is allowed, and it may come with grouping commas. With the limits off, 500
// passes a maximum of 100, yet 0 still fails. With them on, an empty maximum lets nothing through.
it.each([
  { value: "100", maximum: "100", minCheck: true, isGood: true },
  { value: "4.99", maximum: "100", minCheck: true, isGood: false },
  { value: "20", maximum: "", minCheck: true, isGood: false },
  { value: "1200", maximum: "1,234.50", minCheck: true, isGood: true },
  { value: "1300", maximum: "1,234.50", minCheck: true, isGood: false },
  { value: "20.1.5", maximum: "100", minCheck: true, isGood: false },
  { value: "20,50", maximum: "100", minCheck: true, isGood: false },
  { value: "500", maximum: "100", minCheck: false, isGood: true },
  { value: 0, maximum: "100", minCheck: false, isGood: false },
])("$value from 5 to $maximum, with limits $minCheck: $isGood", ({ value, maximum, minCheck, isGood }) => {
  expect(ValidateAmount(value, "amount", maximum, 5, minCheck)).toBe(isGood);
});

// Where both signs occur, the last one is the decimal sign, whatever the device writes. A lone
// comma is turned into a point only where the device writes commas; elsewhere it stays, and
// applePayOffer relies on that to refuse an ambiguous amount.
it.each([
  { pasted: "$1,250.00", written: "1.5", read: "$1250.00" },
  { pasted: "$1,250.00", written: "1,5", read: "$1250.00" },
  { pasted: "1.250,50", written: "1,5", read: "1250.50" },
  { pasted: "12,5", written: "1,5", read: "12.5" },
  { pasted: "12,5", written: "1.5", read: "12,5" },
])("reads the amount $pasted as $read where the device writes $written", ({ pasted, written, read }) => {
  vi.spyOn(Number.prototype, "toLocaleString").mockReturnValue(written);
  // Runs after a failed expectation too; otherwise the replaced formatting would leak into later
  // tests.
  onTestFinished(() => void vi.restoreAllMocks());
  expect(withDecimalPoint(pasted)).toBe(read);
});

// The unchanged rows fail for different reasons: month 13 and hour 24 are out of range, "Order"
// matches no label, and 1400 is a number and not a text.
it.each([
  ["20240105", "Date", "January 5, 2024"],
  ["20240230", "Date of visit", "February 30, 2024"],
  ["20241305", "Date", "20241305"],
  ["20240105", "Order", "20240105"],
  ["5550100142", "Contact phone number", "555.010.0142"],
  ["0000", "Start time", "12 a.m. ET"],
  ["1205", "End time", "12:05 p.m. ET"],
  ["2400", "End time", "2400"],
  [1400, "End time", 1400],
])("%s under %j reads %j", (value, label, written) => {
  expect(DateTimeandNumberFormater(value, label)).toBe(written);
});

// The type orderNumber beats the key, while for other types the key is looked up first.
it.each([
  [{ key: "CTN", type: "textBox" }, "Phone number"],
  [{ key: "CTN", type: "orderNumber" }, "Order number"],
  [{ key: "orderNumber", type: "textBox" }, "Order number"],
])("asks by the field %j for: %s", (field, label) => {
  expect(fieldLabel(field)).toBe(label);
});

// The item has an empty displayText of its own, and the mapping points to cost. The empty text is
// kept by "wins" and passed over by "yields".
it("lets an empty own field win or yield", () => {
  const read = (emptyOwn: "wins" | "yields") =>
    getValueMapping({ displayText: "", cost: "$5" }, { displayText: "cost" }, "displayText", emptyOwn);
  expect([read("wins"), read("yields")]).toEqual(["", "$5"]);
});

// Only the first row repeats the entry, words and payload while the message is still unanswered,
// so only there is the id reused.
it.each([
  { next: "the same choice once more", isHeardOnce: true },
  { next: "another choice", change: { payload: { slot: 2 } }, isHeardOnce: false },
  { next: "the same choice under a later answer", change: { to: "answer 2" }, isHeardOnce: false },
  { next: "the same choice after its answer", isAnswered: true, isHeardOnce: false },
])("hears a message and then $next as one: $isHeardOnce", ({ change, isAnswered, isHeardOnce }) => {
  const { idOf, answered } = createMessageIds();
  const choice = { to: "answer 1", words: "10 AM", payload: { slot: 1 } };
  const first = idOf(choice);
  if (isAnswered) answered(first);
  expect(idOf({ ...choice, ...change }) === first).toBe(isHeardOnce);
});

// A draft is compared by identity and not by content. The last form's copy holds equal values, but
// it is a new object, as after an edit, and so gets a new id.
it("hears a form once until it is edited, or another of its buttons is pressed", () => {
  const { idOf } = createMessageIds();
  const draft = { card: "4242424242424242" };
  const ids = [
    { words: "Pay", draft },
    { words: "Pay", draft },
    { words: "Cancel", draft },
    { words: "Pay", draft, button: { plan: 2 } },
    { words: "Pay", draft: { ...draft } },
  ].map((form) => idOf({ ...form, payload: draft }));
  // Each id is replaced by the position where it first occurs: the second 0 means that the
  // repeated press reused the first id, and 2, 3 and 4 are ids not seen before.
  expect(ids.map((id) => ids.indexOf(id))).toEqual([0, 0, 2, 3, 4]);
});

it("names a bill by the minute of its download", () => {
  // Months count from 0 in Date, so 0 is January. The comma, colon and spaces of the written time
  // each end up in a single underscore.
  expect(billFileName(Tempo(new Date(2024, 0, 5, 15, 7)))).toBe("QUARVEL_Bill_January_5_2024_3_07_PM.pdf");
});

// An undefined held stands for a form without an amount field, which can't disagree; an empty text
// is a field that holds another amount. A zero due is skipped, so "0.00" and "35" come to 35.00.
it.each([
  { due: ["80.00"], held: "80", amount: "80.00", isOffered: true },
  { due: ["80.00"], held: "50", amount: "80.00", isOffered: false },
  { due: ["80.00"], held: "", amount: "80.00", isOffered: false },
  { due: ["80.00"], held: undefined, amount: "80.00", isOffered: true },
  { due: ["1,234.50"], held: "1234.50", amount: "1234.50", isOffered: true },
  { due: ["1250.00"], held: "12,50", amount: "1250.00", isOffered: false },
  { due: ["0.00", "35"], held: undefined, amount: "35.00", isOffered: true },
  { due: ["0.00", undefined], held: undefined, amount: undefined, isOffered: false },
])("Apple Pay takes $amount of $due where the form says $held: $isOffered", (row) => {
  const offer = applePayOffer(row.due, row.held === undefined ? undefined : { val: row.held });
  expect(offer?.amount).toBe(row.amount);
  // An offer with a hint still names its amount, but the hint takes the button's place, so it
  // doesn't count as offered.
  expect(offer !== undefined && !offer.hint).toBe(row.isOffered);
});

const refused = (status: number, body?: unknown) => new HttpError({ status }, body);

// Two refusals half a minute apart are enough if nothing contradicts them. A poll that was never
// sent leaves the count alone, while news or a 503 starts it over. A 403 counts with an object as
// its body, but not with a page of HTML.
it.each([
  { polls: "404 for half a minute", heard: [refused(404), refused(404)], isGone: true },
  {
    polls: "410, and nothing while offline",
    heard: [refused(410), new NotSent(), refused(410)],
    isGone: true,
  },
  { polls: "that the chat is somebody else's", heard: [refused(403, {}), refused(403, {})], isGone: true },
  { polls: "a firewall's page", heard: [refused(403, "<html>"), refused(403, "<html>")], isGone: false },
  { polls: "news between", heard: [refused(404), undefined, refused(404)], isGone: false },
  { polls: "an outage between", heard: [refused(404), refused(503), refused(404)], isGone: false },
])("a live chat whose polls get $polls is gone: $isGone", ({ heard, isGone }) => {
  // The clock has to be replaced before the watch is created, so that advancing it is all the time
  // that the watch sees pass.
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const watch = createLossWatch();
  const told = heard.map((failure) => {
    vi.advanceTimersByTime(TimeInMs.MINUTE / 2);
    return watch(failure);
  });
  // Every poll but the last has to answer false, so a watch that gives up too early fails as well.
  expect(told).toEqual([...told.slice(1).map(() => false), isGone]);
});

// returnWords changes the draft in place and puts a line break between the two texts.
it("puts words that come back before those that were typed since", () => {
  const draft = { value: "and my bill" };
  returnWords(draft, "My phone");
  expect(draft.value).toBe("My phone\nand my bill");
});
