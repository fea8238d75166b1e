/*
 * Checks three rules against tables of cases: which failures count as the client's, which icon a
 * URL is drawn as, and how a link's title is marked within a subtitle.
 */
import { HttpError, isStatusCode4xx, NotMade } from "@quarvel/core/network";
import { expect, it } from "vitest";
import { walIconByUrl, withLinkMarked } from "./lander/cards/advantages";

// The status comes in different shapes: a number in `status`, a number in `originalStatus` beside
// a parsing error, or one given to an HttpError. A time-out has no number and still counts as the
// client's, but NotMade doesn't, even around a time-out.
it.each([
  { what: "a query's 403", error: { status: 403 }, isClients: true },
  { what: "a query's 503", error: { status: 503 }, isClients: false },
  { what: "an unreadable 502", error: { status: "PARSING_ERROR", originalStatus: 502 }, isClients: false },
  { what: "a time-out", error: { status: "TIMEOUT_ERROR" }, isClients: true },
  { what: "the update's 404", error: new HttpError({ status: 404 }), isClients: true },
  { what: "the update's 503", error: new HttpError({ status: 503 }), isClients: false },
  { what: "a lost update that wasn't made", error: new NotMade(new Error("time-out")), isClients: false },
])("$what is a client error: $isClients", ({ error, isClients }) => {
  expect(isStatusCode4xx(error)).toBe(isClients);
});

// The icon follows the file name, so `person-check` gives PersonCheck. Plain objects inherit a
// property called `constructor`, so a bare lookup by that key would find something that is no
// icon; the expected result is the fallback, Check.
it.each([
  { url: "functional-icon_bill_32.svg", icon: "Bill" },
  { url: "https://example.com/icons/functional-icon_person-check_32.svg", icon: "PersonCheck" },
  { url: "/icons/constructor", icon: "Check" },
  { url: undefined, icon: "Check" },
])("$url is drawn as $icon", ({ url, icon }) => {
  expect(walIconByUrl(url)).toBe(icon);
});

// The subtitle has "here" twice, and only the first may be marked. In the replacement text of
// String.replace `$$` stands for a single dollar sign, so the cases with `$$5` show that both
// dollars must survive.
it.each([
  { link: "/profile", linkTitle: "here", marked: "Look [[here]] or here for $$5" },
  { link: "/profile", linkTitle: "$$5", marked: "Look here or here for [[$$5]]" },
  { link: "", linkTitle: "here", marked: "Look here or here for $$5" },
  { link: "/profile", linkTitle: "", marked: "Look here or here for $$5" },
])("the link '$link' titled '$linkTitle' is marked once or not at all", ({ marked, ...link }) => {
  expect(withLinkMarked({ subTitle: "Look here or here for $$5", ...link })).toBe(marked);
});
