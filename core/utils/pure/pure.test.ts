// biome-ignore-all lint/suspicious/noTemplateCurlyInString: layouts write their expressions between "${" and "}$"
import { expect, it, vi } from "vitest";
import {
  capitalizeSentence,
  createIdsMap,
  decodeJwtPayload,
  evaluateExpression,
  filterHtmlTags,
  formatInputPhoneNumber,
  getErrorStatus,
  getFilteredDataByPaths,
  getFormattedUSPhoneNumber,
  getUniqueItems,
  hasTags,
  isJwtToken,
  isYes,
  plainText,
  replaceBracketsWithValue,
  replaceSupTagHtmlToSuperscript,
  setAtPath,
  smartMerge,
  Tempo,
  toErrorWithMessage,
  until,
} from ".";

// The pair is the failure first, then the value. A value of 0 must come through as it is, and a
// rejection without a reason still needs a truthy first entry, or callers that test it would take
// the failure for a success.
it("answers with a pair whatever the failure was", async () => {
  expect(await until(Promise.resolve(0))).toEqual([undefined, 0]);
  const [reason] = await until(Promise.reject("offline"));
  expect(reason).toBe("offline");
  const [none] = await until(Promise.reject());
  expect(none).toBeTruthy();
});

it("keeps an error's own kind and finds its status wherever it lies", () => {
  const error = Object.assign(new Error("Not found"), { response: { status: 404 } });
  expect(toErrorWithMessage(error)).toBe(error);
  expect(getErrorStatus(error)).toBe(404);
  // The word in `status` is passed over because only numbers count, so the search goes on to
  // `originalStatus`.
  expect(getErrorStatus({ status: "PARSING_ERROR", originalStatus: 502 })).toBe(502);
  expect(toErrorWithMessage({ code: 7 }).message).toBe('{"code":7}');
});

it("merges nested records, replaces lists and leaves both inputs as they were", () => {
  const a = { plan: { name: "Plus", lines: [1, 2] }, paid: true };
  // JSON.parse makes "__proto__" an ordinary own key, whereas an object literal would set the
  // prototype and leave nothing for the merge to skip.
  const b = JSON.parse('{"plan": {"lines": [3]}, "__proto__": {"admin": true}}');
  const merged = smartMerge(a, b);
  expect(merged).toEqual({ plan: { name: "Plus", lines: [3] }, paid: true });
  // `toEqual` does not look at inherited properties; `in` does, so it would notice a prototype
  // replaced during the merge.
  expect("admin" in merged).toBe(false);
  expect(a.plan.lines).toEqual([1, 2]);
});

it("reads and writes paths without reaching what lies behind records", () => {
  const data = { bill: { lines: [{ amount: 5 }, { amount: 7 }] }, name: "Sam" };
  // Each level on the path is copied, so `data` still holds 7 here and the next expectation can
  // use its lines.
  expect(setAtPath(data, "bill.lines.1.amount", 9).bill.lines).toEqual([{ amount: 5 }, { amount: 9 }]);
  expect(getFilteredDataByPaths(data, ["name", "bill.lines", "bill.due"])).toEqual({
    name: "Sam",
    bill: { lines: data.bill.lines },
  });
  setAtPath({}, "__proto__.polluted", true);
  // "constructor" is not an own key of {}, so a new record is made under that name instead of
  // stepping into the shared Object function.
  setAtPath({}, "constructor.prototype.polluted", true);
  expect({}).not.toHaveProperty("polluted");
});

// Order counts in the comparison: [1, 2] and [2, 1] both stay, and of equal items the first is
// kept.
it("knows lists that are equal in content", () => {
  expect(getUniqueItems([{ id: [1, 2] }, { id: [2, 1] }, { id: [1, 2] }])).toEqual([
    { id: [1, 2] },
    { id: [2, 1] },
  ]);
});

// A numbered enumeration also maps back, as in 0 → "container", so its keys include "0" and "1",
// which must not become names of elements.
it("names the elements of numbered enumerations and of lists", () => {
  enum Element {
    container,
    title,
  }
  const ids = createIdsMap(Element, "Card");
  expect(Object.keys(ids)).toEqual(["container", "title"]);
  expect(ids).toEqual(createIdsMap(["container", "title"], "Card"));
});

const data = {
  isPaused: false,
  usage: { gb: 12, plan: "Plus" },
  lines: [{ name: "Ana" }],
  note: "it's on",
};
// A template that is a single expression keeps its value's kind, so the first row gives the list
// itself; within a longer text a missing value becomes "". Only own properties are found:
// `lines.length` is 1, but `constructor` gives nothing. In `lines.map(x)` the name is read and the
// bracket is left over, which throws, and the caught error becomes undefined. A single "=" is no
// token and ends the same way.
it.each([
  ["${lines}$", data.lines],
  ["${ !!(!isPaused) }$", true],
  ["${ !!(missing.deep) }$", false],
  ["${usage.gb >= 10 && usage.plan == 'Plus' || isPaused}$", true],
  ["${ -usage.gb < 0 && !(usage.gb !== 12) }$", true],
  ['${note === "it\'s on"}$', true],
  ["Hello ${lines[0].name}$, ${usage.gb}$ GB${missing}$", "Hello Ana, 12 GB"],
  ["${usage.plan}$$& ${lines.length}$", "Plus$& 1"],
  ["${constructor.constructor}$", undefined],
  ["${lines.map(x)}$", undefined],
  ["${usage.gb = 5}$", undefined],
  ["${(usage.gb}$", undefined],
  ["plain", "plain"],
])("the template %s gives %j", (template, value) => {
  expect(evaluateExpression(template, data)).toEqual(value);
});

// An accented letter takes two bytes in UTF-8, so decoding must join bytes into characters and not
// read each byte as one. Two parts are no token; three are, even with "+", "/" and "=" in the
// last.
it("decodes a token's payload with its accents", () => {
  const payload = Buffer.from('{"name":"José Ñ?>"}').toString("base64url");
  expect(isJwtToken(`${payload}.${payload}`)).toBe(false);
  expect(isJwtToken(`h.${payload}.s+/=`)).toBe(true);
  expect(decodeJwtPayload(`h.${payload}.s`)).toEqual({ name: "José Ñ?>" });
  expect(() => decodeJwtPayload("no token")).toThrow();
});

// Up to three digits stay bare, and brackets come with the fourth. Twelve digits are too many for
// a US number and give "".
it.each([
  ["5550100199", "(555) 010-0199"],
  ["+1 555-010-0199", "(555) 010-0199"],
  ["5550", "(555) 0"],
  ["555", "555"],
  ["", ""],
  ["555010019912", ""],
])("shows a typed %s as %j", (typed, shown) => {
  expect(formatInputPhoneNumber(typed)).toBe(shown);
});

it("writes numbers for people and for links", () => {
  expect(getFormattedUSPhoneNumber("15550100199", false)).toBe("(555) 010-0199");
  expect(getFormattedUSPhoneNumber("5550100199").replace(/[^\d+]/g, "")).toBe("+15550100199");
});

it("takes each form of a yes for one, and nothing else", () => {
  expect([true, "TRUE", "Y", "yes", 1, "1"].map(isYes)).not.toContain(false);
  expect([false, "N", "no", 0, 10, "", undefined].map(isYes)).not.toContain(true);
});

it("makes readable text of labels and markup", () => {
  const label = "Trade in your [[make]] [[model]]";
  // "$1" as a value must arrive literally; used as a plain replacement string it could be taken
  // for a group of the pattern.
  expect(replaceBracketsWithValue(label, "Quill", "$1")).toBe("Trade in your Quill $1");
  expect(replaceBracketsWithValue(undefined, 3)).toBe("");
  // The blank piece before the first tag is dropped, so the title comes first. "< 6" survives
  // because a tag needs a letter, "-", "!" or "/" right after "<".
  expect(filterHtmlTags("\n<p>Plus &amp; <b>more</b> if 5 < 6</p>")).toEqual([
    "Plus & ",
    "more",
    " if 5 < 6",
  ]);
  // TM and SM are tried before single letters and looked up in capitals too, so "sm" becomes one
  // sign rather than a raised s and an m.
  expect(replaceSupTagHtmlToSuperscript("Plus<sup>TM</sup> Pay<sup>sm</sup> 10<sup class='n'>-2</sup>")).toBe(
    "Plus™ Pay℠ 10⁻²",
  );
  // The closing tag at the end adds no line break; the last "\n" is the text's own.
  expect(plainText("<p>Trevant&reg; req&rsquo;d.<br/>5 < 6 &amp; more</p>\n")).toBe(
    "Trevant® req’d.\n5 < 6 & more\n",
  );
  // Without the raised 1 the price would read as $2001.
  expect(plainText('Get a $200<sup class="note">1</sup> card for a 5&Prime; phone')).toBe(
    "Get a $200¹ card for a 5″ phone",
  );
  // "<help" is followed by "@", not by a blank, "/" or ">", so the address is no tag.
  expect(
    ["Price <b>now</b>", "<br>", "Write to <help@quarvel.example>", "I <3 it, a < b > c"].map(hasTags),
  ).toEqual([true, true, false, false]);
  expect(["SAN JOSE", "winston-salem", "McKinney"].map(capitalizeSentence)).toEqual([
    "San Jose",
    "Winston-Salem",
    "McKinney",
  ]);
});

// Chicago is behind UTC, so a date read in one zone and written in the other would show the day
// before: midnight UTC on April 1 is still March 31 there. A pattern without a day stands for the
// first of the month.
it("reads dates by pattern, in UTC, and moves them by months", () => {
  vi.stubEnv("TZ", "America/Chicago");
  expect(Tempo("03/2027", "MM/YYYY").add(1, "month").format("MMM D, YYYY")).toBe("Apr 1, 2027");
  expect(Tempo.utc("2027-03-10T23:30:00Z").startOf("day").format("YYYY-MM-DDTHH:mm:ss.SSS[Z]")).toBe(
    "2027-03-10T00:00:00.000Z",
  );
  expect(Tempo(new Date(2027, 2, 10, 15, 5)).format("ddd h:mm a")).toBe("Wed 3:05 pm");
  vi.unstubAllEnvs();
});
